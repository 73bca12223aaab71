import { ECallEndType } from '@dmrdev/valtry';

import { WebRTCManager } from './web-rtc-manager';

const REPLY = {
  sessionId: 'session',
  callId: 'one',
  sessionDescription: { type: 'offer' },
  requiresImmediateRenegotiation: true,
};

/** What the relay has been asked, and hasn't answered yet. */
const mockQuestions: ((answer: object) => void)[] = [];
const mockAsk = () => new Promise((resolve) => mockQuestions.push(resolve));
jest.mock('@dmrdev/valtry/calls/requests', () => ({
  newCallSession: () => mockAsk(),
  addTrack: () => mockAsk(),
  renegotiateCall: () => mockAsk(),
  endCall: () => mockAsk(),
}));

const settle = () => new Promise(setImmediate);
async function answer() {
  for (const reply of mockQuestions.splice(0)) reply({ data: REPLY });
  await settle();
  await settle();
}

beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate'] }));

// Else the stand-in for the phone's half ends the test, as the real one ends the app.
test.each([
  ['gives way to another while it is being placed', 0, undefined],
  ['ends while the microphone is being published', 1, ECallEndType.Cancel],
  ['ends, and the relay is slow to say goodbye', 3, ECallEndType.End],
])('a call that %s is silent afterwards', async (_, answers, action) => {
  const call = new WebRTCManager(() => {});
  const microphone = { getAudioTracks: () => [{ id: 'track' }] } as unknown as MediaStream;
  call.send(microphone, 1002).catch(() => {});
  await settle();
  for (let step = 0; step < answers; step++) await answer();

  const closing = call.closeSession(action);
  await settle();
  jest.advanceTimersByTime(2000);
  await closing;
  await settle();
  await answer();
  await answer();
});
