import { useEffect } from 'react';

import { VerificationButton } from '@/app/components/fields/verification/VerificationStep';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import { STYLES } from '@/app/theme';

import { Benefits } from '../Benefits';
import { PhonePage } from './PhonePage';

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
      <Benefits />
      <VerificationButton label="verify" onPress={onAccept} testID="btn-verify-phone" />
    </PhonePage>
  );
}
