import type { CallSignal } from '@dmrdev/valtry';

import { advance, concerns, isAnswered, type CallEvent, type CallPhase } from './call-state';

const NOW = Date.parse('2030-01-01T10:00:00Z');
const ago = (seconds: number) => new Date(NOW - seconds * 1000).toISOString();

test.each<[CallPhase, CallEvent[], boolean]>([
  ['CONNECTING', ['partnerAnswered'], true],
  ['PREPARING', ['ask', 'ring', 'answer'], true],
  // Only the member's own answer opens the microphone of a call that comes in.
  ['INCOMING', ['partnerAnswered', 'answerTaken'], false],
  ['ASKING', ['answer'], false],
  ['CONNECTING', ['ring', 'answer'], false],
  ['CONNECTING', ['end', 'partnerAnswered'], false],
])('from %s, after %j sound passes: %s', (phase, events, passes) => {
  const first = { phase, micActive: true, speakerActive: false };
  expect(isAnswered(events.reduce((state, event) => advance(state, event, NOW), first))).toBe(
    passes,
  );
});

test.each<[Partial<CallSignal>, boolean]>([
  [{ id: 'ours', date: ago(3600) }, true],
  [{ id: 'another', date: ago(0) }, false],
  [{ uuid: 'another' }, false],
  [{ date: ago(60) }, true],
  [{ date: ago(-61) }, false],
  [{ date: 'soon' }, false],
])('the signal %j concerns the call: %s', (signal, counts) => {
  expect(concerns({ action: 'end', ...signal }, { callId: 'ours', uuid: 'u' }, NOW)).toBe(counts);
});
