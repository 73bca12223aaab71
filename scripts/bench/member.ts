/*
 * Runs the app's store and sagas for one account without a screen, as a child process that is
 * steered by messages. It signs in, reports its member id once it can chat, and from then on
 * carries out orders to send a text, either through the app or over a bare WebSocket. Both
 * processes report times by the same clock, so the parent can subtract the moment of sending in
 * one from the moment of arrival in the other.
 */
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { WebSocket } from 'ws';

import { testAccounts, type TestAccount } from '../../local-server/seed/accounts';
import { ClientConfiguration } from '../../src/valtry/core/config';
import { rootReducer } from '../../src/valtry/vindara/root-reducer';
import { rootSaga } from '../../src/valtry/vindara/root-saga';
import { sendMessageXmpp } from '../../src/valtry/messages/actions';
import { getSignin } from '../../src/valtry/session/actions';

/**
 * One member's app without its screens, in a process of its own. It tells when a text is in its
 * state, and says on demand what it is told to.
 */
const [account, port, relay] = process.argv.slice(2) as [TestAccount, string, string];
// Has to happen before the sagas start. Imported modules have already run by now, so code that
// reads the global while it loads would not see this one.
Object.assign(globalThis, { WebSocket });

/** A bare text goes out as it stands, and comes back as it stands. */
export type Order = { to: number; text: string; isBare: boolean };
/**
 * The first form comes once, when the member is ready. The second gives the time of a text: with
 * "sent " in front from the sender, unchanged from the receiver.
 */
export type Report = { member: number } | { text: string; at: number };

/**
 * Without a parent process there is no `send`, and the report is dropped.
 */
const report = (message: Report) => process.send?.(message);
/** Milliseconds by a clock that all processes of the machine share. */
const now = () => Number(process.hrtime.bigint()) / 1e6;

/**
 * Storage that lives only as long as the process, so every run begins signed out.
 */
const stored = new Map<string, string>();
const workers = createSagaMiddleware();
const store = createStore(rootReducer, applyMiddleware(workers));
const base = `http://localhost:${port}`;
ClientConfiguration.getInstance().load(
  {
    getItem: async (key) => stored.get(key) ?? null,
    setItem: async (key, value) => void stored.set(key, value),
    removeItem: async (key) => void stored.delete(key),
  },
  {
    v2: `${base}/v2`,
    v3: `${base}/v3`,
    v3k8s: `${base}/v3k8s`,
    v4: `${base}/v4`,
    mobilePayment: `${base}/mobile-payment`,
  },
  {
    xmppDomain: 'localhost',
    xmppPort: Number(port),
    xmppProtocol: 'ws',
    uniqueId: account,
    language: 'en',
    deviceOS: 'android',
  },
  store.dispatch,
  { emit() {}, addListener: () => ({ remove() {} }) },
);
workers.run(rootSaga);

let last = '';
let isReady = false;
// Called after every dispatch, also when the newest message is the same as before; `last` keeps it
// from being reported again. Two equal texts in a row would therefore count as one, so the sender
// must vary them.
store.subscribe(() => {
  const { messageDetail, signin, messages, monprofil } = store.getState();
  const { body, isMe } = messageDetail.newMessage ?? {};
  if (body && !isMe && body !== last) {
    const at = now();
    last = body;
    report({ text: body, at });
  }
  // Ready means connected, with conversations loaded and the own uuid known. An order looks up its
  // thread in those conversations, so an earlier report would let orders arrive too soon.
  if (isReady || !signin.isConnectedInRealTime || !messages.data.length) return;
  if (!monprofil.monprofil.uuid) return;
  isReady = true;
  report({ member: Number(monprofil.monprofil.uuid) });
});

const bare = new WebSocket(`ws://localhost:${relay}`);
bare.on('message', (data: Buffer) => {
  report({ text: data.toString(), at: now() });
});

// The time is taken before anything is sent but reported afterwards, so the report does not delay
// the message. Sent at 100.0 and received at 104.5 makes 4.5 ms.
process.on('message', ({ to, text, isBare }: Order) => {
  const at = now();
  if (isBare) {
    bare.send(text);
  } else {
    // Without a conversation with that member, the message goes out with 0 as its thread.
    const thread = store.getState().messages.data.find(({ user }) => user.uuid === to);
    store.dispatch(sendMessageXmpp(thread?.id ?? 0, to, text));
  }
  report({ text: `sent ${text}`, at });
});

const { login: username, password } = testAccounts[account];
store.dispatch(getSignin({ username, password }));
