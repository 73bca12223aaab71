import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch, useSelector } from 'react-redux';

import { getMyProfile, type ApplicationState } from '@dmrdev/valtry';
import { tryWithPermission } from '@/app/helpers/permissions';
import { useOnForegroundBackground } from '@/app/hooks/app-state';
import type { ScreenProps } from '@/app/navigation/routes';
import { STYLES } from '@/app/theme';
import { files } from '@/platform/files';

import { Explanation } from './Explanation';
import { NoPermission } from './NoPermission';
import { ResultVerification } from './ResultVerification';
import { Verification } from './Verification';

type Step = 'explanation' | 'no-permission' | 'camera' | 'result';

/** The system's question sends the app to the background, which would close the camera again. */
const AFTER_PROMPT = 1500;

/** A live selfie shows that a real person stands behind the profile. */
export function VerificationLiveness({
  navigation,
  route: { params },
}: ScreenProps<'VerificationLiveness'>) {
  const dispatch = useDispatch();
  const { top, bottom } = useSafeAreaInsets();
  const uuid = useSelector((state: ApplicationState) => state.sharedInfo.uuid);
  const [step, setStep] = useState<Step>('explanation');
  const [outcome, setOutcome] = useState({ picture: '', isSuccess: false });

  useEffect(() => () => files.deleteCopy(outcome.picture), [outcome.picture]);

  const explain = () => setStep('explanation');
  const openCamera = () => setStep(navigation.isFocused() ? 'camera' : 'explanation');
  useOnForegroundBackground(undefined, () => step === 'camera' && explain());

  function showResult(picture: string, isSuccess: boolean) {
    if (isSuccess && uuid) dispatch(getMyProfile(uuid));
    setOutcome({ picture, isSuccess });
    setStep('result');
  }

  function close() {
    if (params?.fromRegister) navigation.navigate('FinishRegistration');
    else if (navigation.canGoBack()) navigation.goBack();
    else navigation.replace('MainTab', { screen: 'SearchTab' });
  }

  return (
    <View
      style={[styles.page, { paddingTop: top + 8, paddingBottom: bottom + 16 }]}
      testID="screen-liveness"
    >
      {step === 'explanation' && (
        <Explanation
          handleContinue={() =>
            tryWithPermission('camera', openCamera, () => setStep('no-permission'), AFTER_PROMPT)
          }
          onBack={close}
        />
      )}
      {step === 'no-permission' && <NoPermission onBack={explain} onHasPermission={openCamera} />}
      {step === 'camera' && <Verification onGoBack={explain} onNextStep={showResult} />}
      {step === 'result' && (
        <ResultVerification {...outcome} onClose={close} reCheck={openCamera} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: STYLES.WHITE } });
