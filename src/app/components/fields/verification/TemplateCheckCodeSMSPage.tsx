/*
 * Shows where a code was sent and takes it in a field named `checkCode`, which belongs to a form
 * further up. There is no submit button: this component only displays, passes `otp` on to the
 * input, and hands resending and going back to its parent. The presence of a phone number decides
 * the wording, the target shown and the kind of resend link.
 */
import { StyleSheet, View } from 'react-native';

import { Field } from '@/app/forms/Field';
import { formatDisplaySmsCode } from '@/app/helpers/phone';
import { capitalize } from '@/app/helpers/text';
import { useDictionary, useLocale } from '@/app/hooks/use-dictionary';
import { LoadingCheckCodeSms } from '@/app/icons/LoadingCheckCodeSms';
import { SPACING, STYLES } from '@/app/theme';

import { Link } from '../../Link';
import { PrimaryText } from '../../text';
import { InputCode } from '../InputCode';
import { CountDownSendMessage } from './CountDownSendMessage';
import { VerificationCard, VerificationStep } from './VerificationStep';

interface TemplateCheckCodeSMSPageProps {
  /** Where the code went, and the code that was read out of an SMS. */
  data: { phone?: string; email?: string; otp?: string };
  /**
   * Adds an indicator under the card; the input and the resend link stay in place.
   */
  loading: boolean;
  onPressResend: () => void;
  /**
   * Used by the page's own way back and by the link under the target.
   */
  goBack: () => void;
}

/** Takes the four digits; the form around it sends them. */
export function TemplateCheckCodeSMSPage({
  data: { phone, email, otp },
  loading,
  onPressResend,
  goBack,
}: TemplateCheckCodeSMSPageProps) {
  const { getDico } = useDictionary();
  // French puts a space before a colon; the non-breaking one keeps the colon from wrapping onto a
  // line of its own.
  const colon = useLocale() === 'fr' ? '\u00a0:' : ':';
  // The placeholder is filled with nothing because the target stands on its own line below.
  // Trimming then removes a space left at the end, before the colon is added. If both targets are
  // given, the phone wins.
  const sentTo = phone
    ? getDico('send_sms_to_your_phone_number', { phoneNumber: '' })
    : getDico('we_have_sent_an_email_containing_the_verification_code_to', { email: '' });
  return (
    <VerificationStep goBack={goBack} title="my_code">
      <View style={styles.head}>
        <PrimaryText textAlign="center">{sentTo.trim() + colon}</PrimaryText>
        <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB} style={styles.target} textAlign="center">
          {phone ? formatDisplaySmsCode(phone) : email}
        </PrimaryText>
        <Link
          font={STYLES.FONT_WORKSANS_SB}
          onPress={goBack}
          text={capitalize(getDico('age_filter_config'))}
        />
      </View>
      <VerificationCard>
        <Field component={InputCode} name="checkCode" otp={otp} />
        <CountDownSendMessage
          onPressResend={onPressResend}
          typeSend={phone ? 'PHONE_NUMBER' : 'EMAIL'}
        />
      </VerificationCard>
      {loading && <LoadingCheckCodeSms />}
    </VerificationStep>
  );
}

/**
 * `maxWidth` keeps a long address within the centred column.
 */
const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: SPACING.SPACE_8, marginHorizontal: SPACING.SPACE_32 },
  target: { maxWidth: '100%' },
});
