import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';

import {
  clearCurrentCall,
  report,
  useReduxStoreEventListener,
  type ApplicationState,
} from '@dmrdev/valtry';
import { ErrorBoundary } from '@/app/components/failure/ErrorBoundary';
import { HeadlessJsService } from '@/platform/keep-alive';

import { features } from '../features';

type Calls = Awaited<ReturnType<typeof features.calls.load>>;

/** Listens for the signals of calls. The code for calls comes with the first; all wait in order. */
export function IncomingCallHost() {
  const store = useStore<ApplicationState>();
  const [calls, setCalls] = useState<Calls>();
  const queue = useRef(Promise.resolve());
  // The notification of a call may have outlived the app's last run.
  useEffect(() => HeadlessJsService.stop(), []);

  useReduxStoreEventListener('xmppChatMessageSuccess', (body) => {
    if (!body.call) return;
    queue.current = queue.current
      .then(features.calls.load)
      .then((loaded) => {
        setCalls(loaded);
        loaded?.line.receive(store, body);
      })
      .catch((error) => {
        report('receiving a call')(error);
        store.dispatch(clearCurrentCall());
      });
  });

  return (
    <ErrorBoundary fallback={() => null} place="IncomingCall">
      {calls && <calls.IncomingCall />}
    </ErrorBoundary>
  );
}
