/*
 * Shows the terms for pausing a subscription and, on leaving, may tell the opener to show its
 * dialog again.
 */
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useUnmountEffect } from '@/app/hooks/use-unmount-effect';
import type { ScreenProps } from '@/app/navigation/routes';

import { LegalPage } from './LegalPage';
import { getDataFromKey } from './texts/pause';

export function TermOfUsePauseSubscription({ route }: ScreenProps<'TermOfUsePauseSubscription'>) {
  const { getDico } = useDictionary();
  const { question, fromLearnMore, onReturn } = route.params ?? {};

  // By the arrow, the back key or a swipe alike.
  useUnmountEffect(() => {
    // Needs both the flag and a question; opened without params, the page closes without a call.
    if (fromLearnMore && question) onReturn?.({ reopenSuspendModal: true, question });
  });

  return <LegalPage sections={getDataFromKey(getDico)} />;
}
