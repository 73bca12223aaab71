import type { Store } from 'redux';

import {
  clearCurrentCall,
  ECallEndType,
  type ApplicationState,
  type XmppChatBody,
} from '@dmrdev/valtry';
import { createSignal } from '@/platform/signal';

import { CallSession } from './call-session';
import { isStale } from './call-state';
import { isOnNoCallScreen } from './surroundings';

let latest: CallSession | undefined;
const changes = createSignal();

/** This device's one line. Its latest call may have ended. */
export const line = {
  getLatest: () => latest,
  getRunning: () => (latest?.isOver ? undefined : latest),
  subscribe: changes.on,

  /** A call that is still on the line gives way. */
  take(call: CallSession) {
    latest?.end();
    latest = call;
    call.start();
    changes.emit();
  },

  drop: () => latest?.end(ECallEndType.CloseTrack),

  /** Takes each signal as it is delivered: the state tree holds only the last of them. */
  receive(store: Store<ApplicationState>, body: XmppChatBody) {
    const { call: signal, pseudo_from: name = '', avatar: photo = '' } = body;
    const uuid = Number(body.id_from);
    const running = line.getRunning();
    if (signal?.action === 'new') {
      const isTaken =
        running && (running.getState().isOnScreen || running.getCallId() === signal.id);
      if (!isTaken && !isStale(signal, Date.now()) && !isOnNoCallScreen())
        line.take(new CallSession(store, { uuid, name, photo }, signal));
    } else if (signal && running?.partner.uuid === uuid) {
      running.follow(signal);
    }
    if (!line.getRunning()) store.dispatch(clearCurrentCall());
  },
};
