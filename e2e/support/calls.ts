import { expect, type Page } from '@playwright/test';

interface Probe {
  connections: RTCPeerConnection[];
  microphones: MediaStreamTrack[];
  players: Set<HTMLMediaElement>;
}

type Probed = typeof window & { probe: Probe };

/** From now on notes the connections, microphones and sounds of this page, and changes none. */
export const watchMedia = (page: Page) =>
  page.evaluate(() => {
    if ('probe' in window) return;
    const probe: Probe = { connections: [], microphones: [], players: new Set() };
    Object.assign(window, { probe });
    window.RTCPeerConnection = class extends RTCPeerConnection {
      constructor(configuration?: RTCConfiguration) {
        super(configuration);
        probe.connections.push(this);
      }
    };
    const open = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices);
    navigator.mediaDevices.getUserMedia = async (wish) => {
      const stream = await open(wish);
      probe.microphones.push(...stream.getTracks());
      return stream;
    };
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = function () {
      probe.players.add(this);
      return play.call(this);
    };
  });

/** What is running now. */
export const readMedia = (page: Page) =>
  page.evaluate(() => {
    const { connections, microphones, players } = (window as Probed).probe;
    const live = microphones.filter(({ readyState }) => readyState === 'live');
    const playing = [...players].filter(({ paused }) => !paused);
    return {
      connections: connections.filter(({ signalingState }) => signalingState !== 'closed').length,
      microphones: live.map(({ enabled }) => (enabled ? 'open' : 'muted')),
      voices: playing.filter(({ srcObject }) => srcObject).length,
      tones: playing.filter(({ loop }) => loop).map(({ src }) => /ring(tone|back)/.exec(src)?.[0]),
    };
  });

/** What has arrived in the latest call. The fake microphone beeps twice a second. */
export const readSound = (page: Page) =>
  page.evaluate(async () => {
    const sound = { energy: 0, seconds: 0 };
    const stats = await (window as Probed).probe.connections.at(-1)?.getStats();
    stats?.forEach(({ type, totalAudioEnergy = 0, packetsReceived }) => {
      // A packet holds 20 ms.
      if (type === 'inbound-rtp')
        Object.assign(sound, { energy: totalAudioEnergy, seconds: packetsReceived / 50 });
    });
    return sound;
  });

/** The energy that arrives with the next second and a half of the partner's stream. */
export async function listen(page: Page) {
  const before = await readSound(page);
  const read = async () => (await readSound(page)).seconds;
  await expect.poll(read, { intervals: [200] }).toBeGreaterThan(before.seconds + 1.5);
  return (await readSound(page)).energy - before.energy;
}

export const AUDIBLE = 1e-4;

export const expectToHear = (page: Page) =>
  expect.poll(() => listen(page)).toBeGreaterThan(AUDIBLE);

/** No connection is open, no microphone live, and nothing rings. */
export async function expectHungUp(page: Page) {
  await expect(page.getByTestId('screen-Call')).toHaveCount(0);
  await expect(page.getByTestId('incoming-call')).toHaveCount(0);
  const idle = { connections: 0, microphones: [], voices: 0, tones: [] };
  await expect.poll(() => readMedia(page)).toEqual(idle);
}

/** Both have their chat with each other open, which holds a message. */
export async function agreeToCalls(asker: Page, asked: Page) {
  await asker.getByTestId('call').click();
  await asker.getByTestId('send_request').click();
  // The question waits until the field is left.
  await asked.getByTestId('chat-input').blur();
  await asked.getByTestId('yes_lets_go').click();
  await expect(asker.getByTestId('CallRequestAccepted')).toBeVisible();
  await expect(asked.getByTestId('CallReceiveAccepted')).toBeVisible();
}

/** The caller has the chat open; the callee is on any screen. Ends when each hears the other. */
export async function talk(caller: Page, callee: Page) {
  await Promise.all([caller, callee].map(watchMedia));
  await caller.getByTestId('call').click();
  await callee.getByTestId('call-answer').click();
  await Promise.all([caller, callee].map(expectToHear));
}

export async function hangUp(one: Page, other: Page) {
  await one.getByTestId('call-hang-up').click();
  await Promise.all([one, other].map(expectHungUp));
}
