import { callAudio } from '@/platform/call-audio';
import { device } from '@/platform/device';
import { permissions } from '@/platform/permissions';

import { CallSession } from './call-session';
import { untilInSight } from './surroundings';

jest.mock('@/platform/call-audio', () => ({
  callAudio: {
    ring: jest.fn(),
    ringAloud: jest.fn(),
    ringBack: jest.fn(),
    talk: jest.fn(),
    setSpeaker: jest.fn(),
    stop: jest.fn(),
    allowEarphones: jest.fn(),
  },
}));
jest.mock('@/platform/call-media', () => ({
  callMedia: {
    openMicrophone: async () => ({ getTracks: () => [] }),
    play: () => ({ getTracks: () => [] }),
    release() {},
  },
}));
jest.mock('@/platform/permissions', () => ({
  permissions: { check: jest.fn(async () => 'granted'), request: jest.fn(async () => 'granted') },
}));
jest.mock('./web-rtc-manager', () => ({
  WebRTCManager: class {
    uuid = 'one';
    send = async () => {};
    receive = async () => [];
    closeSession = async () => {};
  },
}));
jest.mock('./surroundings', () => ({
  watchSurroundings: () => [],
  keepAlive() {},
  untilInSight: jest.fn(async () => {}),
}));
jest.mock('@dmrdev/valtry/calls/requests', () => ({ acceptCall: async () => true }));

const settle = () => new Promise(setImmediate);
const signal = (action: string) => ({ action, uuid: 'one', objects: [{}] }) as never;

test.each(['places', 'answers'])(
  'who %s a call talks before the question about earphones is answered, and then hears it there',
  async (role) => {
    let agree!: (isNew: boolean) => void;
    jest.mocked(callAudio.allowEarphones).mockReturnValue(new Promise((done) => (agree = done)));
    const store = { dispatch() {}, getState: () => ({}) };
    const partner = { uuid: 1002, name: 'Layla', photo: '' };
    const isCaller = role === 'places';
    const call = new CallSession(store as never, partner, isCaller ? undefined : signal('new'));
    call.start();
    await settle();
    call.follow(signal('add_track'));
    await settle();
    if (isCaller) call.follow(signal('accept'));
    else call.answer();
    await settle();
    expect(call.getState().phase).toBe('CONNECTED');
    call.toggleSpeaker();
    jest.clearAllMocks();

    agree(true);
    await settle();
    const { stop, talk, setSpeaker } = jest.mocked(callAudio);
    const [stopped, begun] = [stop, talk].map((step) => step.mock.invocationCallOrder[0]);
    expect(stopped).toBeLessThan(begun);
    expect(setSpeaker).toHaveBeenCalledWith(true);
    call.hangUp();
  },
);

test.each([
  ['another tab, which is the same device', false, true, 'ENDED'],
  ['another device', true, false, 'ENDED'],
  ['this tab', true, true, 'CONNECTED'],
])('once a call is answered in %s', async (_, isAnsweredHere, isSameDevice, phase) => {
  jest.mocked(callAudio.allowEarphones).mockResolvedValue(false);
  const store = { dispatch() {}, getState: () => ({}) };
  const partner = { uuid: 1001, name: 'Adam', photo: '' };
  const call = new CallSession(store as never, partner, signal('new'));
  call.start();
  await settle();
  call.follow(signal('add_track'));
  await settle();
  if (isAnsweredHere) call.answer();
  const identify = isSameDevice ? await device.getUniqueId() : 'another';
  call.follow({ action: 'accept_response', uuid: 'one', identify } as never);
  await settle();
  expect(call.getState().phase).toBe(phase);
  call.hangUp();
});

test('a call rings while the member is asked for the microphone, and aloud once that runs', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  jest.mocked(permissions.check).mockResolvedValueOnce('denied');
  const { ring, ringAloud } = jest.mocked(callAudio);
  jest.clearAllMocks();
  const store = { dispatch() {}, getState: () => ({}) };
  const partner = { uuid: 1001, name: 'Adam', photo: '' };
  const call = new CallSession(store as never, partner, signal('new'));
  call.start();
  await settle();
  expect([ring, ringAloud].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);

  jest.advanceTimersByTime(1000);
  await settle();
  call.follow(signal('add_track'));
  await settle();
  expect([ring, ringAloud].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  call.hangUp();
});

test('who leaves as it begins to ring is asked for the microphone once they are back', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  jest.clearAllMocks();
  jest.mocked(permissions.check).mockResolvedValueOnce('denied');
  let comeBack!: () => void;
  const away = new Promise<void>((resolve) => (comeBack = resolve));
  jest.mocked(untilInSight).mockResolvedValueOnce().mockReturnValueOnce(away);
  const store = { dispatch() {}, getState: () => ({}) };
  const partner = { uuid: 1001, name: 'Adam', photo: '' };
  const call = new CallSession(store as never, partner, signal('new'));
  call.start();
  await settle();
  jest.advanceTimersByTime(5000);
  await settle();
  expect(permissions.request).not.toHaveBeenCalled();

  comeBack();
  await settle();
  expect(permissions.request).toHaveBeenCalledTimes(1);
  call.hangUp();
});
