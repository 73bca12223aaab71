import InCallManager from 'react-native-incall-manager';

import { callAudio } from '.';

const mockPhone = { isAloud: false, isInCall: false, isSilenced: false, hasEarphones: false };

/**
 * The in-call manager touches the loudspeaker only where its own choice changes, which outlives a call,
 * and takes each change outside a ring for the beginning of a call. A ringtone begins some time after it
 * was asked for, and makes it choose anew.
 */
const manager = { usual: 'aloud', asked: '', last: '', known: '', isRinging: false, isOn: false };

function turn(isAloud: boolean) {
  if (mockPhone.isAloud !== isAloud) mockPhone.isInCall = !manager.isRinging;
  mockPhone.isAloud = isAloud;
}

function choose() {
  const known = mockPhone.hasEarphones ? 'all' : 'built in';
  const way = manager.asked || (mockPhone.hasEarphones ? 'earphones' : manager.usual);
  if (way !== manager.last || known !== manager.known) turn(way === 'aloud');
  Object.assign(manager, { last: way, known });
}

const free = () => void Object.assign(mockPhone, { isAloud: false, isInCall: false });

jest.mock('expo-audio', () => ({
  setAudioModeAsync: async () => void Object.assign(mockPhone, { isAloud: true, isInCall: false }),
}));

const native = jest.mocked(InCallManager);
native.startRingtone.mockImplementation(() => {
  manager.isRinging = !mockPhone.isSilenced;
  if (manager.isRinging) setTimeout(choose, 50);
});
native.stopRingtone.mockImplementation(() => {
  if (manager.isRinging && !manager.isOn) free();
  manager.isRinging = false;
});
native.start.mockImplementation(() => {
  Object.assign(manager, { usual: 'ear', asked: '', last: '', known: '', isOn: true });
  Object.assign(mockPhone, { isAloud: false, isInCall: true });
  choose();
});
native.stop.mockImplementation(() => {
  if (manager.isOn) free();
  manager.isOn = false;
});
native.setSpeakerphoneOn.mockImplementation(turn);
native.setForceSpeakerphoneOn.mockImplementation((isOn) => {
  if (!manager.known) return;
  manager.asked = isOn ? 'aloud' : '';
  choose();
});

async function ring() {
  callAudio.ring();
  callAudio.ringAloud();
  await jest.advanceTimersByTimeAsync(1000);
}

function talk(isSpeakerOn = false) {
  callAudio.talk();
  callAudio.setSpeaker(isSpeakerOn);
}

beforeEach(() => jest.useFakeTimers());

test.each<[string, () => void]>([
  ['nobody answered', () => {}],
  ['was heard at the ear', talk],
  ['was heard aloud', () => talk(true)],
  [
    'was heard in earphones, which are put away by now,',
    () => {
      mockPhone.hasEarphones = true;
      talk();
      mockPhone.hasEarphones = false;
    },
  ],
])('after a call that %s the next one rings aloud, and is heard at the ear', async (_, follow) => {
  await ring();
  expect(mockPhone.isAloud).toBe(true);
  follow();
  callAudio.stop({ playsBusyTone: false });

  await ring();
  expect(mockPhone.isAloud).toBe(true);
  talk();
  expect(mockPhone).toMatchObject({ isAloud: false, isInCall: true });
  callAudio.stop({ playsBusyTone: false });
});

test.each<[string, () => void, object]>([
  ['answers', talk, { isAloud: false, isInCall: true }],
  ['refuses', () => callAudio.stop({ playsBusyTone: false }), { isInCall: false }],
])('who %s as it begins to ring has no loudspeaker on afterwards', async (_, react, expected) => {
  await ring();
  talk();
  callAudio.stop({ playsBusyTone: false });

  callAudio.ring();
  callAudio.ringAloud();
  react();
  await jest.advanceTimersByTimeAsync(1000);
  expect(mockPhone).toMatchObject(expected);
  callAudio.stop({ playsBusyTone: false });
});

test('a silenced phone that nobody answers is in no call afterwards', async () => {
  mockPhone.isSilenced = true;
  await ring();
  callAudio.stop({ playsBusyTone: false });
  expect(mockPhone.isInCall).toBe(false);
});
