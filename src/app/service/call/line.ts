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

/** The call that the member has placed, until its screen leaves. */
let placed: CallSession | undefined;
/** What its very partner signals of a call of their own. Only one of the two can come about. */
let crossing: XmppChatBody[] = [];

const isCrossing = ({ call, id_from }: XmppChatBody) =>
  call?.action === 'new'
    ? placed?.partner.uuid === Number(id_from) && placed.getCallId() !== call.id
    : crossing.some(({ call: announced }) => announced?.id === call?.id);

/** Once the member's own call has failed, the partner's rings. */
async function letCross(call: CallSession) {
  placed = call;
  await call.gone;
  if (placed !== call) return;
  placed = undefined;
  for (const body of crossing.splice(0)) line.receive(call.store, body);
}

/** This device's one line. Its latest call may have ended. */
export const line = {
  getLatest: () => latest,
  getRunning: () => (latest?.isOver ? undefined : latest),
  subscribe: changes.on,

  /** A call that is still on the line gives way. */
  take(call: CallSession) {
    latest?.end();
    latest = call;
    if (call.getState().phase === 'CONNECTING') void letCross(call);
    call.start();
    changes.emit();
  },

  drop: () => latest?.end(ECallEndType.CloseTrack),

  /** Takes each signal as it is delivered: the state tree holds only the last of them. */
  receive(store: Store<ApplicationState>, body: XmppChatBody) {
    const { call: signal, pseudo_from: name = '', avatar: photo = '' } = body;
    const uuid = Number(body.id_from);
    const running = line.getRunning();
    if (isCrossing(body)) {
      crossing.push(body);
    } else if (signal?.action === 'new') {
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
