import { useEffect, useState } from 'react';

import { SCHEMA_URL } from '@/app/constants/links';
import { getStripeAPIPublishableKey } from '@/app/constants/service-keys';
import { getDico } from '@/app/hooks/use-dictionary';
import { cardService } from '@/platform/card-payment';

export const startCardService = async () =>
  cardService.init({
    publishableKey: await getStripeAPIPublishableKey(),
    urlScheme: SCHEMA_URL,
    texts: {
      failed: getDico('payment_failed'),
      noConnection: getDico('error_invalid_response_object'),
      bank: getDico('payment_information'),
      close: getDico('close'),
    },
  });

export function useCardService() {
  const [state, setState] = useState<'starting' | 'ready' | 'failed'>('starting');
  useEffect(() => {
    startCardService().then(
      () => setState('ready'),
      () => setState('failed'),
    );
  }, []);
  return state;
}
