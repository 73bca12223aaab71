import type { UnknownAction } from 'redux';

import { rootReducer, type ApplicationState } from '../../src/valtry/vindara/root-reducer';
import { Utilisateur } from '../../src/valtry/members/records';
import {
  getMessagesSuccess,
  seenMessageXmppSuccess,
  sendMessageAttempt,
  sendMessageXmppSuccess,
  syncMessageDetailIntoStore,
} from '../../src/valtry/messages/actions';
import { MessageDetail, type Message } from '../../src/valtry/messages/records';
import { median, type Measurement } from './measurement';

const CONVERSATIONS = 1_000;
const MESSAGES = 10_000;
const ROUNDS = 500;
const TIME = '2026-01-01 12:00:00';

const member = (uuid: number) => new Utilisateur({ uuid, name: `Member ${uuid}` });
const partner = member(CONVERSATIONS);
const me = member(CONVERSATIONS + 1);

const conversation = (id: number): Message => ({
  id,
  subject: 'Salam',
  update: TIME,
  isRead: true,
  unreadMessage: 0,
  isSuper: false,
  isNotInteract: false,
  isNotReply: false,
  callState: null,
  user: member(id),
  options: { uuid: `last-${id}` },
});

const message = (id: number) =>
  new MessageDetail({
    id,
    threadId: CONVERSATIONS,
    datetime: TIME,
    isRead: true,
    from: CONVERSATIONS,
    to: CONVERSATIONS + 1,
    body: 'Salam',
    options: { uuid: `message-${id}` },
  });

const listOf = <Entry>(length: number, build: (id: number) => Entry) =>
  Array.from({ length }, (_, index) => build(index + 1));

/** The partner is the last of the list, and the whole cache is their conversation. */
const filled = [
  getMessagesSuccess({ messages: listOf(CONVERSATIONS, conversation), linkable: true }),
  syncMessageDetailIntoStore(CONVERSATIONS, {
    id: CONVERSATIONS,
    me,
    you: partner,
    messages: listOf(MESSAGES, message),
  }),
].reduce<ApplicationState>(rootReducer, rootReducer(undefined, { type: 'START' }));

/** Every round starts from the same tree, so that none is easier than the first. */
function measure(name: string, build: (round: number) => UnknownAction): Measurement {
  const times = listOf(ROUNDS, (round) => {
    const action = build(round);
    const start = performance.now();
    rootReducer(filled, action);
    return performance.now() - start;
  });
  return { name, value: median(times) };
}

/** What the state tree makes of actions while it holds long conversations. */
export const bench = () => [
  measure('an incoming message', (round) =>
    sendMessageXmppSuccess(
      {
        id: Date.now(),
        threadId: CONVERSATIONS,
        from: partner,
        to: CONVERSATIONS + 1,
        body: 'Salam',
        update: TIME,
        options: { uuid: `new-${round}` },
      },
      true,
    ),
  ),
  measure('a message on its way', (round) =>
    sendMessageAttempt(true, {
      uuid: CONVERSATIONS,
      threadId: CONVERSATIONS,
      body: 'Salam',
      options: { uuid: `sent-${round}`, temp_uuid: `sent-${round}` },
    }),
  ),
  measure('a read marker', () => seenMessageXmppSuccess(CONVERSATIONS, CONVERSATIONS, 0)),
  measure('an action of no slice', () => ({ type: 'NO_ACTION' })),
];
