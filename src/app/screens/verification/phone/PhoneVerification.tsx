import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { Back } from '@/app/components/Back';
import { FullScreenModal } from '@/app/components/modals/shells/FullScreenModal';
import { useAfterWindow } from '@/app/components/modals/windows';
import { formatDisplaySmsCode } from '@/app/helpers/phone';
import { isNarrowScreen } from '@/app/helpers/screen';
import { usePhoneCountry } from '@/app/hooks/use-phone-country';
import { asyncLogout } from '@/app/service/log-out';
import { SPACING } from '@/app/theme';

import { AskPhoneVerification } from './AskPhoneVerification';
import { PhoneCodeForm } from './PhoneCodeForm';
import { PhoneNumberForm } from './PhoneNumberForm';
import { PhoneNumberInUse, PhoneVerificationSuccess } from './results';
import { usePhoneVerification } from './use-phone-verification';

/** Links a mobile number to the account, or another one. `openVerifyPhonePopup` brings it up. */
export function PhoneVerification() {
  const dispatch = useDispatch();
  const afterWindow = useAfterWindow();
  const flow = usePhoneVerification();
  const { open, view, isUpdate, ownNumber, editNumber, goBack, close } = flow;
  const place = usePhoneCountry({ isShown: open, mustKnow: true });
  const shownNumber = formatDisplaySmsCode(flow.number);

  function logOut() {
    goBack();
    afterWindow(() => void asyncLogout(dispatch));
  }

  return (
    <FullScreenModal
      onBackButtonPress={goBack}
      onDismiss={close}
      testID="phone-verification"
      visible={open}
    >
      <Back onPress={goBack} style={styles.back} />
      {view === 'ask' && (
        <AskPhoneVerification onAccept={editNumber} phoneNumberAccount={ownNumber} />
      )}
      {view === 'number' && (
        <PhoneNumberForm
          isUpdate={isUpdate}
          loading={flow.isSending}
          onSubmit={flow.submitNumber}
          phoneNumber={ownNumber}
          place={place}
        />
      )}
      {view === 'code' && (
        <PhoneCodeForm
          errorMsg={flow.codeError}
          onEditPhone={editNumber}
          onResend={flow.resend}
          onSubmit={flow.submitCode}
          phoneNumber={shownNumber}
        />
      )}
      {view === 'success' && (
        <PhoneVerificationSuccess
          isUpdate={isUpdate}
          onContinue={goBack}
          phoneNumber={flow.number}
        />
      )}
      {view === 'in-use' && (
        <PhoneNumberInUse
          email={flow.otherEmail}
          onBackFirstStep={editNumber}
          onLogout={logOut}
          phoneNumber={shownNumber}
        />
      )}
    </FullScreenModal>
  );
}

const styles = StyleSheet.create({
  back: {
    alignSelf: 'flex-start',
    margin: SPACING.SPACE_24,
    ...(isNarrowScreen && { marginBottom: 0 }),
  },
});
