import { feedbackOf } from './feedback';
import { advance, START, type Flow, type FlowEvent, type Pass, type Reason } from './flow';

const CARD = { kind: 'stripe', canPauseSubscription: true };
const NO_PAUSE = { kind: 'stripe' };
const GOOGLE = { kind: 'google', canPauseSubscription: true };
const ITUNES = { kind: 'itunes', canPauseSubscription: true };

const PLAIN = ['accept', 'decline', 'backKey', 'backArrow', 'close', 'wait', 'answered'];

/** A word that names no event is a reason. */
const toEvent = (word: string) =>
  (PLAIN.includes(word)
    ? { type: word, text: 'typed' }
    : { type: 'reason', reason: word as Reason, text: word }) as FlowEvent;

/** Starts at the question for the reason; the server's first record had the number 7. */
function walk(pass: Pass, way: string) {
  let flow: Flow = { ...START, panel: 'reasons', feedbackId: 7 };
  const records = [];
  for (const event of way.split(' ').map(toEvent)) {
    records.push(feedbackOf(flow, event, pass));
    flow = advance(flow, event, pass);
  }
  return { flow, lastRecord: records.at(-1) };
}

const STORE_NOTICE = { panel: 'pass', isShowStoreManage: true } as const;

test.each<[string, Pass, Flow['panel'] | Partial<Flow>]>([
  ['metHere', CARD, 'story'],
  ['metHere', NO_PAUSE, 'help'],
  ['metHere', ITUNES, 'help'],
  ['metHere accept', GOOGLE, 'pause60Days'],
  ['metHere accept decline', GOOGLE, 'areYouSure'],
  ['littleUse', CARD, 'pause'],
  ['littleUse', NO_PAUSE, 'help'],
  ['ramadan decline', CARD, 'areYouSure'],
  ['dislike accept', CARD, 'areYouSure'],
  ['fewInteractions accept', CARD, 'giftTaken'],
  ['fewInteractions decline decline', CARD, 'typedWord'],
  ['littleUse accept accept accept accept', NO_PAUSE, { panel: 'pass', whyUnsub: '' }],
  ['other accept accept', CARD, { panel: 'pass', isShowStoreManage: false }],
  ['metElsewhere decline accept accept', CARD, { panel: 'cancelled', feedbackId: 0 }],
  // Who thinks again isn't led on to the cancellation.
  ['other decline backKey accept accept', CARD, 'pass'],

  ['other decline', GOOGLE, STORE_NOTICE],
  ['other accept accept', GOOGLE, STORE_NOTICE],
  ['break decline', GOOGLE, STORE_NOTICE],
  ['ramadan decline', ITUNES, STORE_NOTICE],
  ['metHere decline', ITUNES, STORE_NOTICE],
  ['other decline close', GOOGLE, { isShowStoreManage: false }],

  ['break decline backKey', CARD, 'reasons'],
  ['fewInteractions backArrow', CARD, 'reasons'],
  ['ramadan backKey', CARD, 'pass'],
  ['littleUse backKey', NO_PAUSE, 'pass'],
  ['littleUse backArrow', NO_PAUSE, 'reasons'],
  ['littleUse accept accept backArrow', NO_PAUSE, 'help'],
  ['break wait backKey decline', CARD, 'pause'],
  ['break wait answered backKey', CARD, 'reasons'],
  ['break accept backKey close', CARD, { panel: 'pause', isFinishedPause: true }],
])('%s with %j leads to %j', (way, pass, expected) => {
  expect(walk(pass, way).flow).toMatchObject(
    typeof expected === 'string' ? { panel: expected } : expected,
  );
});

test.each<[string, Pass, object | undefined]>([
  ['break', CARD, { isInPassing: false }],
  ['metHere', CARD, { isInPassing: true }],
  ['dislike', CARD, undefined],
  ['dislike accept', CARD, { whatDislike: 'typed' }],
  ['fewInteractions', CARD, undefined],
  ['fewInteractions accept', CARD, undefined],
  ['fewInteractions decline', CARD, {}],
  ['fewInteractions decline decline', CARD, { feedbackId: 7, isConfirmed: true }],
  ['metHere accept', CARD, { feedbackId: 7, whatExp: 'typed' }],
  ['other accept accept', CARD, { feedbackId: 7, whatLike: 'typed', isConfirmed: false }],
  ['other decline accept', CARD, { feedbackId: 7, whatLike: 'typed', isConfirmed: true }],
  ['other decline', CARD, undefined],
  ['other decline', GOOGLE, { feedbackId: 7, isConfirmed: true, isInPassing: true }],
])('the last step of %s with %j records %j', (way, pass, record) => {
  const [whyUnsub] = way.split(' ');
  expect(walk(pass, way).lastRecord).toEqual(record && { whyUnsub, ...record });
});
