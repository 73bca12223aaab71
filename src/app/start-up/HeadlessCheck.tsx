import { useEffect, useState } from 'react';

import { useRestart } from '@/platform/restart';
import { hideSplash } from '@/platform/splash';

import { App } from '../App';

/** The system may start the app without a face, for a push message: then nothing is drawn. */
export function HeadlessCheck({ isHeadless = false }: { isHeadless?: boolean }) {
  const [isFaceless] = useState(isHeadless);
  const isRestarting = useRestart();
  if (isRestarting) return null;
  return isFaceless ? <AppFake /> : <App />;
}

function AppFake() {
  useEffect(hideSplash, []);
  return null;
}
