import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';

import {
  clearCheckGoogleApple,
  closeOAuthVerificationPopup,
  getMyProfile,
  useReduxStoreEventListener,
  type ApplicationState,
} from '@dmrdev/valtry';
import { NewDesignModal } from '@/app/components/modals/dialogs/NewDesignModal';
import { isNarrowScreen } from '@/app/helpers/screen';
import type { SocialService } from '@/app/screens/login/social/providers';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import { SPACING, STYLES } from '@/app/theme';

import { SecureAccountPicture } from './picture';
import { AskEmailVerification, Success, Validation } from './steps';

/** A member proves who they are with an account of Google or Facebook. Mounted while it is open. */
export function OAuthVerificationPopup() {
  const store = useStore<ApplicationState>();
  const [step, setStep] = useState<'why' | 'how' | 'done'>('why');
  const [service, setService] = useState<SocialService>('gmail');
  const close = () => store.dispatch(closeOAuthVerificationPopup());

  useEffect(() => {
    void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.ACCOUNT_VERIFICATION_EM);
  }, []);

  useReduxStoreEventListener('checkGoogleAppleSuccess', ({ user, success }) => {
    if (!user && !success) return;
    setStep('done');
    store.dispatch(clearCheckGoogleApple());
    store.dispatch(getMyProfile(store.getState().sharedInfo.uuid ?? 0));
    void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.ACCOUNT_VERIFIED_EM);
  });

  return (
    <NewDesignModal
      customStyleWrapContain={styles.head}
      fullScreen
      hideBackBtn={step === 'done'}
      hideCloseBtn
      innerStyle={styles.page}
      onDismiss={close}
      scrollEnabled
      visible
    >
      <View style={styles.column} testID="oauth-verification">
        {/* On a small phone the reasons need its room, or the button would be out of sight. */}
        {!(isNarrowScreen && step === 'why') && <SecureAccountPicture style={styles.picture} />}
        {step === 'why' && <AskEmailVerification onAccept={() => setStep('how')} />}
        {step === 'how' && <Validation onChoose={setService} />}
        {step === 'done' && <Success onContinue={close} service={service} />}
      </View>
    </NewDesignModal>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: STYLES.SAPPHIRE_050 },
  head: { justifyContent: 'flex-start', minHeight: 56 },
  column: { gap: SPACING.SPACE_16, padding: SPACING.SPACE_8, paddingBottom: SPACING.SPACE_32 },
  picture: { alignSelf: 'center' },
});
