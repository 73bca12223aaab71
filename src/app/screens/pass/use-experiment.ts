import { useEffect, useState } from 'react';

import { getExperimentID } from '@/app/constants/environment';
import { remoteConfig } from '@/platform/remote-config';

async function isInExperiment() {
  const key = await getExperimentID('UnsubscribeStripe');
  return Boolean(key) && Number((await remoteConfig.getAll())[key]) > 0;
}

/** For some members a pass paid by card can't be cancelled on its first day. */
export function useUnsubscribeExperiment() {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    isInExperiment().then(setIsOn, () => {});
  }, []);
  return isOn;
}
