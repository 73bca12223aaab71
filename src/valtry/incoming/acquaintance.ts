import type { SagaIterator } from 'redux-saga';
import { call, delay, fork, put, select } from 'redux-saga/effects';

import { EStatusCall } from '../calls/records';
import { isRefusal } from '../core/http';
import { pauseAfter } from '../core/pauses';
import { renewMember } from '../members/actions';
import type { Utilisateur } from '../members/records';
import { getProfil } from '../members/requests';
import { setCanSendMessage } from '../messages/actions';
import { buildCanSend } from '../messages/chat-rights';
import { selectCanSend } from '../messages/open-conversation';
import { askCanSend } from '../messages/requests';
import type { ApplicationState } from '../vindara/root-reducer';
import { findMember } from './speakers';
import { reportOnce } from './steps';

// What a member says of themselves counts for nothing: who they are and what they may do, the server
// tells. Nobody else's messages wait for that.

type Work = () => SagaIterator;

/** A message doesn't wait until the server says whether its sender may call. */
type Line = `${'messages' | 'calls' | 'photos'} ${number}`;

/** What members have sent and what is still being read. */
const lines = new Map<Line, Work[]>();

/** Reads what one member sends in its order, also while some of it waits for the server. */
export function* inTurn(name: Line, work: Work): SagaIterator {
  const line = lines.get(name);
  if (line) line.push(work);
  else yield fork(readLine, name, [work]);
}

function* readLine(name: Line, line: Work[]): SagaIterator {
  lines.set(name, line);
  try {
    for (const work of line) {
      try {
        yield* work();
      } catch (error) {
        yield* reportOnce(error, 'saga readXmpp');
      }
    }
  } finally {
    lines.delete(name);
  }
}

/** Asks until the server answers; gives nothing where it refuses. */
function* untilAnswered<Reply>(ask: () => Promise<Reply>): SagaIterator<Reply | undefined> {
  for (let failures = 0; ; failures++) {
    try {
      return yield call(ask);
    } catch (failure) {
      if (isRefusal(failure)) return undefined;
      yield delay(pauseAfter(failures));
    }
  }
}

/** Not as a visit, of which the member would hear. */
const loadMember = (uuid: number) => untilAnswered(() => getProfil({ uuid, preload: true }));

/** The member who speaks; nothing for somebody whom the server doesn't know or doesn't show. */
export function* meet(uuid: number): SagaIterator<Utilisateur | null | undefined> {
  const state: ApplicationState = yield select();
  return findMember(state, uuid) ?? (yield* loadMember(uuid));
}

/** A partner shows another photo from now on. */
export function* renewPhoto(uuid: number): SagaIterator {
  yield* inTurn(`photos ${uuid}`, function* () {
    const member = yield* loadMember(uuid);
    if (member) yield put(renewMember(member));
  });
}

const AGREED: unknown[] = [EStatusCall.accepted, EStatusCall.reactivated];

export function mayRing(state: ApplicationState, uuid: number) {
  const { audioCall, blocked_me, blocked_partner } = selectCanSend(state, uuid);
  return AGREED.includes(audioCall?.status) && !blocked_me && !blocked_partner;
}

/** Whether the two have agreed to calls. A no may be out of date, so the server is asked again. */
export function* mayCall(uuid: number): SagaIterator<boolean> {
  if (mayRing(yield select(), uuid)) return true;
  const reply = yield* untilAnswered(() => askCanSend(uuid));
  if (!reply?.xmpp) return false;
  yield put(setCanSendMessage(buildCanSend(reply), uuid));
  return mayRing(yield select(), uuid);
}
