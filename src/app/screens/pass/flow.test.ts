/*
 * Plays short sentences of events through the flow and checks where they lead and what the last
 * step records. `walk` turns each word into an event, asks `feedbackOf` for the record and then
 * lets `advance` move on. The first table checks the resulting flow, the second the record. Both
 * functions are pure, so no mocks or rendering are needed.
 */
import { feedbackOf } from './feedback';
import { advance, START, type Flow, type FlowEvent, type Pass, type Reason } from './flow';

/**
 * Not a store's kind, so the app itself may lead this pass to 'typedWord' and 'cancelled'.
 */
const CARD = { kind: 'stripe', canPauseSubscription: true };
const NO_PAUSE = { kind: 'stripe' };
const GOOGLE = { kind: 'google', canPauseSubscription: true };
/**
 * Differs from the Google pass only after 'metHere', which leads to 'help' here although a pause
 * is allowed.
 */
const ITUNES = { kind: 'itunes', canPauseSubscription: true };

/**
 * 'answered' is left out because it needs a panel, which the form with a colon supplies.
 */
const PLAIN = ['accept', 'decline', 'backKey', 'backArrow', 'close', 'wait'];

/** "done:pause" and "failed:pause" end that panel's request; any other word that names no event is a reason. */
function toEvent(word: string) {
  // A word without a colon leaves `panel` undefined and falls through to the plain events and
  // reasons.
  const [end, panel] = word.split(':');
  if (panel) return { type: 'answered', panel, isDone: end === 'done' } as FlowEvent;
  return (
    PLAIN.includes(word)
      ? { type: word, text: 'typed' }
      : { type: 'reason', reason: word as Reason, text: word }
  ) as FlowEvent;
}

/** Starts at the question for the reason. */
function walk(pass: Pass, way: string) {
  let flow: Flow = { ...START, panel: 'reasons' };
  const records = [];
  for (const event of way.split(' ').map(toEvent)) {
    // Recorded before advancing, because `feedbackOf` needs the panel on which the answer was
    // given. In 'dislike accept' the second step is read on 'dislike' and gives `whatDislike`;
    // after the move it would be read on 'areYouSure' and give nothing.
    records.push(feedbackOf(flow, event, pass));
    flow = advance(flow, event, pass);
  }
  return { flow, lastRecord: records.at(-1) };
}

const STORE_NOTICE = { panel: 'pass', isShowStoreManage: true } as const;

// A name alone checks just the panel, an object the fields it lists. In 'break wait backKey
// done:pause' the reason opens 'pause', `wait` marks it busy, the key goes back to 'reasons', and
// the answer brings 'pause' up again as finished.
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
  ['metElsewhere decline accept accept', CARD, 'cancelled'],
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
  ['break wait', CARD, { panel: 'pause', busy: ['pause'] }],
  ['break wait failed:pause', CARD, { panel: 'pause', busy: [] }],
  ['break wait done:pause', CARD, { panel: 'pause', busy: [], isFinishedPause: true }],
  ['break wait backKey other', CARD, 'areYouSure'],
  ['break wait backKey other failed:pause', CARD, 'areYouSure'],
  // What was done is shown all the same.
  ['break wait backKey done:pause', CARD, { panel: 'pause', isFinishedPause: true }],
  ['other decline accept wait backKey done:typedWord', CARD, 'cancelled'],
  ['break accept backKey close', CARD, { panel: 'pause', isFinishedPause: true }],
])('%s with %j leads to %j', (way, pass, expected) => {
  // Fields that aren't listed are free, but arrays must match in full, so `busy: []` proves that
  // no request is left.
  expect(walk(pass, way).flow).toMatchObject(
    typeof expected === 'string' ? { panel: expected } : expected,
  );
});

// An empty object stands for a record with the reason and nothing more, undefined for no record at
// all.
test.each<[string, Pass, object | undefined]>([
  ['break', CARD, {}],
  ['metHere', CARD, {}],
  ['dislike', CARD, undefined],
  ['dislike accept', CARD, { whatDislike: 'typed' }],
  ['fewInteractions', CARD, undefined],
  ['fewInteractions accept', CARD, undefined],
  ['fewInteractions decline', CARD, {}],
  ['fewInteractions decline decline', CARD, { isFurther: true, isConfirmed: true }],
  ['metHere accept', CARD, { isFurther: true, whatExp: 'typed' }],
  ['other accept accept', CARD, { isFurther: true, whatLike: 'typed', isConfirmed: false }],
  ['other decline accept', CARD, { isFurther: true, whatLike: 'typed', isConfirmed: true }],
  ['other decline', CARD, undefined],
  ['other decline', GOOGLE, { isFurther: true, isConfirmed: true }],
])('the last step of %s with %j records %j', (way, pass, record) => {
  // `toEvent` uses the reason's own word as its text, so the first word of the way is also the
  // expected `whyUnsub`.
  const [whyUnsub] = way.split(' ');
  expect(walk(pass, way).lastRecord).toEqual(record && { whyUnsub, ...record });
});
