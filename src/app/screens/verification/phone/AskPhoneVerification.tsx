import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { PrimaryText } from '@/app/components';
import { VerificationButton } from '@/app/components/fields/verification';
import { useDictionary } from '@/app/hooks';
import { IconAuthencity, IconKeyHole, IconSecurity } from '@/app/icons/verification';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import { SPACING, STYLES } from '@/app/theme';

import { PhonePage } from './PhonePage';

const BENEFITS = [
  { Icon: IconSecurity, title: 'security', text: 'secure_access_account' },
  { Icon: IconAuthencity, title: 'authenticity', text: 'ensure_authenticity_account' },
  { Icon: IconKeyHole, title: 'connection_speed', text: 'connect_faster_with_phone' },
];

interface AskPhoneVerificationProps {
  phoneNumberAccount?: string;
  onAccept: () => void;
}

export function AskPhoneVerification({ phoneNumberAccount, onAccept }: AskPhoneVerificationProps) {
  const { getDico } = useDictionary();
  useEffect(() => {
    if (!phoneNumberAccount)
      void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.ACCOUNT_VERIFICATION);
  }, [phoneNumberAccount]);

  return (
    <PhonePage isWarning text="des_verify_your_account" title="verify_your_account">
      <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB} textAlign="center">
        {getDico('why_need_verify')}
      </PrimaryText>
      {BENEFITS.map(({ Icon, title, text }) => (
        <View key={title} style={styles.benefit}>
          <View style={styles.icon}>
            <Icon />
          </View>
          <View style={styles.texts}>
            <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB}>{getDico(title)}</PrimaryText>
            <PrimaryText color={STYLES.NEUTRAL_BLUE_600} size={14}>
              {getDico(text)}
            </PrimaryText>
          </View>
        </View>
      ))}
      <VerificationButton label="verify" onPress={onAccept} testID="btn-verify-phone" />
    </PhonePage>
  );
}

const styles = StyleSheet.create({
  benefit: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACE_16 },
  icon: { width: 24, alignItems: 'center' },
  texts: { flex: 1, gap: 2 },
});
