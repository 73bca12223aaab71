import { useDictionary } from '@/app/hooks/use-dictionary';
import type { ScreenProps } from '@/app/navigation/routes';

import { LegalPage } from './LegalPage';
import { getDataFromKey } from './texts/pause';

export function TermOfUsePauseSubscription({ route }: ScreenProps<'TermOfUsePauseSubscription'>) {
  const { getDico } = useDictionary();
  const { question, fromLearnMore, onReturn } = route.params ?? {};

  function reopenSurvey() {
    if (fromLearnMore && question) onReturn?.({ reopenSuspendModal: true, question });
  }

  return <LegalPage onBack={reopenSurvey} sections={getDataFromKey(getDico)} />;
}
