import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { selectIsMan } from '@dmrdev/valtry';
import { Link } from '@/app/components/Link';
import { useExamples } from '@/app/components/photos/examples';
import { isSelvane } from '@/app/constants/brand';
import { WEB_URL } from '@/app/constants/links';
import { useDictionary, useLocale } from '@/app/hooks/use-dictionary';
import { openLinkInappbrowser } from '@/app/navigation/in-app-browser';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import { STYLES } from '@/app/theme';

import { FacePage } from './FacePage';
import { BadgedPortrait } from './parts';

interface ExplanationProps {
  handleContinue: () => void;
  onBack: () => void;
}

export function Explanation({ handleContinue, onBack }: ExplanationProps) {
  const { getDico } = useDictionary();
  const locale = useLocale();
  const { good } = useExamples();
  const isMan = useSelector(selectIsMan);
  useEffect(() => {
    void LogService.sendLogAnalyticEvent(
      isMan ? ANALYTIC_EVENTS.LIVENESS_SHOW_BENEF_MALE : ANALYTIC_EVENTS.LIVENESS_SHOW_BENEF_FEMALE,
    );
  }, [isMan]);

  return (
    <FacePage
      button={{ text: 'i_continue', onPress: handleContinue }}
      onBack={onBack}
      picture={<BadgedPortrait isVerified source={good} />}
      texts={[
        'selfie_of_you_is_needed_to_secure_the_community',
        'selfie_of_you_is_never_shown_or_shared',
      ]}
      title="description_liveness_6_screen"
    >
      <Link
        color={STYLES.GREEN_500}
        onPress={() =>
          openLinkInappbrowser(`${WEB_URL.PROD}${isSelvane ? `/${locale}` : ''}/privacy-policy`)
        }
        size={16}
        text={getDico('liveness_learn_more')}
        textDecorationLine="underline"
      />
    </FacePage>
  );
}
