/*
 * Tells the member that the password was changed and offers a button to log in.
 */
import { useDictionary } from '@/app/hooks/use-dictionary';
import { STYLES } from '@/app/theme';

import { PrimaryText } from '../../text';
import { VerificationButton, VerificationCard, VerificationStep } from './VerificationStep';

interface TemplateSuccessProps {
  onLogin: () => void;
  goBack: () => void;
}

/** Says that the password is changed. */
export function TemplateSuccess({ onLogin, goBack }: TemplateSuccessProps) {
  const { getDico } = useDictionary();
  // The text is cut at its periods, which are dropped: 'Done. Log in.' gives 'Done' in semi-bold
  // and 'Log in' below it. Without a period the second line is empty; anything after a second
  // period is not shown.
  const [first, second = ''] = getDico('you_can_login_with_new_password').split('.');
  return (
    <VerificationStep goBack={goBack} title="change_pass_success">
      <VerificationCard>
        <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB} lineHeight={24} textAlign="center">
          {first}
        </PrimaryText>
        <PrimaryText lineHeight={24} textAlign="center">
          {second.trim()}
        </PrimaryText>
        <VerificationButton label="login" onPress={onLogin} testID="btn-go-to-login" />
      </VerificationCard>
    </VerificationStep>
  );
}
