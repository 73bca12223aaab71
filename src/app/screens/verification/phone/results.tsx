import { VerificationButton } from '@/app/components/fields/verification/VerificationStep';
import { StepButton } from '@/app/components/frames/StepButton';
import { PrimaryText } from '@/app/components/text';
import { withColon } from '@/app/helpers/labels';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { STYLES } from '@/app/theme';

import { PhonePage } from './PhonePage';

interface PhoneVerificationSuccessProps {
  phoneNumber: string;
  isUpdate: boolean;
  onContinue: () => void;
}

export function PhoneVerificationSuccess({
  phoneNumber,
  isUpdate,
  onContinue,
}: PhoneVerificationSuccessProps) {
  const { getDico } = useDictionary();
  return (
    <PhonePage title={isUpdate ? 'your_number_change_successfully' : 'account_verified_success'}>
      <PrimaryText lineHeight={22} textAlign="center">
        {isUpdate ? withColon(getDico('new_number_is')) : getDico('now_can_login_phone')}
      </PrimaryText>
      {isUpdate && (
        <PrimaryText
          color={STYLES.GREEN_500}
          fontFamily={STYLES.FONT_WORKSANS_SB}
          textAlign="center"
        >
          {phoneNumber}
        </PrimaryText>
      )}
      <VerificationButton label="continue" onPress={onContinue} testID="btn-phone-verified" />
    </PhonePage>
  );
}

interface PhoneNumberInUseProps {
  phoneNumber: string;
  /** Of the account that has the number. */
  email: string;
  onBackFirstStep: () => void;
  onLogout: () => void;
}

export function PhoneNumberInUse({
  phoneNumber,
  email,
  onBackFirstStep,
  onLogout,
}: PhoneNumberInUseProps) {
  const { getDico } = useDictionary();
  return (
    <PhonePage isWarning text="is_in_use" title={phoneNumber}>
      <PrimaryText lineHeight={22} textAlign="center">
        {getDico('number_used_by_another_account')}{' '}
        <PrimaryText color={STYLES.CRIMSON_500}>{email}</PrimaryText>
      </PrimaryText>
      <PrimaryText lineHeight={22} textAlign="center">
        {getDico('phone_in_used_from_other_email')}
      </PrimaryText>
      <PrimaryText lineHeight={22} textAlign="center">
        {getDico('please_use_one_phone_for_one_account')}
      </PrimaryText>
      <VerificationButton label="logout" onPress={onLogout} testID="btn-phone-logout" />
      <StepButton
        onPress={onBackFirstStep}
        style={{ marginHorizontal: 0, paddingHorizontal: 0 }}
        testID="btn-other-number"
        title="continue_with_other_number"
        type="secondary"
      />
    </PhonePage>
  );
}
