import type { SagaIterator } from 'redux-saga';
import { call, delay, fork, put, select } from 'redux-saga/effects';

import { EStatusCall } from '../calls/records';
import { isRefusal } from '../core/http';
import { pauseAfter } from '../core/pauses';
import { renewMember } from '../members/actions';
import { Utilisateur } from '../members/records';
import { getProfil } from '../members/requests';
import { setCanSendMessage, type getCanSendMessage } from '../messages/actions';
import { buildCanSend } from '../messages/chat-rights';
import { selectCanSend } from '../messages/open-conversation';
import { findThread } from '../messages/pages';
import type { Message } from '../messages/records';
import { askCanSend } from '../messages/requests';
import { withPartner } from '../messages/thread-changes';
import type { ApplicationState } from '../vindara/root-reducer';
import { findKnown, findMember, type Conversation } from './speakers';
import { reportOnce } from './steps';

// What a member says of themselves counts for nothing: who they are and what they may do, the server
// tells. Nobody else's messages wait for that.

type Work = () => SagaIterator;

/** A message doesn't wait until the server says whether its sender may call. */
type LineName = `${'messages' | 'calls' | 'photos'} ${number}`;

/** What a member has sent and is still being read. */
interface Line {
  works: Work[];
  /** The one that is being read. */
  place: number;
  /** What the server said last of the conversation counts for the works before this one. */
  asked: number;
  conversation?: Message;
}

const lines = new Map<LineName, Line>();

/** Reads what one member sends in its order, also while some of it waits for the server. */
export function* inTurn(name: LineName, work: Work): SagaIterator {
  const line = lines.get(name);
  if (line) line.works.push(work);
  else yield fork(readLine, name, { works: [work], place: 0, asked: 0 });
}

function* readLine(name: LineName, line: Line): SagaIterator {
  lines.set(name, line);
  try {
    for (; line.place < line.works.length; line.place++) {
      try {
        yield* line.works[line.place]();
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

/** The server may list a conversation a moment after its first message has come. */
const LISTED_AFTER_MS = 2_000;
const STRANGER_FOR_MS = 10_000;

/** With whom there was no conversation just now, until when that counts. */
let strangers = new Map<number, number>();

/** The service has news, such as an accepted invitation: whoever writes is looked for again. */
export const forgetStrangers = () => void (strangers = new Map());

/**
 * What is new stands above all that is old in the list: it is read no further than to a conversation
 * in which nothing has happened since it was last loaded.
 */
function* findListed(uuid: number): SagaIterator<Message | undefined> {
  const { messages }: ApplicationState = yield select();
  const known = new Map(messages.data.map(({ id, update }) => [id, update]));
  const isOld = ({ id, update }: Message) => known.get(id) === update;
  return yield* untilAnswered(() => findThread([uuid], (page) => page.some(isOld)));
}

function* askForConversation(uuid: number, line: Line): SagaIterator<Message | undefined> {
  for (const pause of [0, LISTED_AFTER_MS]) {
    yield delay(pause);
    line.asked = line.works.length;
    const reply = yield* untilAnswered(() => askCanSend(uuid));
    const rights = reply?.xmpp && buildCanSend(reply);
    if (!rights || rights.blocked_me || rights.blocked_partner) return undefined;
    const thread = yield* findListed(uuid);
    if (thread) return thread;
  }
  return undefined;
}

/**
 * The conversation in which a member's message belongs. Of a partner who is missing from the list the
 * server has to know one: not every chat server holds back who was blocked, or was never let in.
 */
export function* findConversation(uuid: number): SagaIterator<Conversation | undefined> {
  const known = findKnown(yield select(), uuid);
  const line = lines.get(`messages ${uuid}`);
  if (known || !line) return known;
  if (line.place < line.asked) return line.conversation;
  if ((strangers.get(uuid) ?? 0) > Date.now()) return undefined;
  const asked = strangers;
  line.conversation = yield* askForConversation(uuid, line);
  if (!line.conversation) asked.set(uuid, Date.now() + STRANGER_FOR_MS);
  return line.conversation;
}

/** A partner shows another photo from now on. */
export function* renewPhoto(uuid: number): SagaIterator {
  yield* inTurn(`photos ${uuid}`, function* () {
    const member = yield* loadMember(uuid);
    if (member) yield put(renewMember(member));
  });
}

/** The messages are drawn first. */
const OPENED_AFTER_MS = 1_000;

/** A partner may have come or gone since the app last heard of them, or have left for good. */
export function* renewPresence({ uuid }: ReturnType<typeof getCanSendMessage>): SagaIterator {
  yield delay(OPENED_AFTER_MS);
  const member = yield* loadMember(Number(uuid));
  const { messages, cache }: ApplicationState = yield select();
  const listed = messages.data.find(withPartner(uuid))?.user;
  const held = [cache.precacheMessageDetail[String(uuid)]?.you, listed].filter((one) => !!one);
  const shown = member ?? new Utilisateur({ ...held[0], online: 0 });
  if (held.some(({ online }) => online !== shown.online)) yield put(renewMember(shown));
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
