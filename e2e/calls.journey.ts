import type { RunningServer } from '../local-server/start';
import { expect, test, testAccounts, type Page } from './fixtures';
import { expectAccessible } from './steps';
import {
  agreeToCalls,
  AUDIBLE,
  expectHungUp,
  expectToHear,
  hangUp,
  listen,
  readMedia,
  talk,
  watchMedia,
} from './support/calls';

const NEW_SESSION = /v3\/calls(\?|$)/;

type Begin = (who: 'adam' | 'layla', address?: string) => Promise<Page>;

function couple({ world }: RunningServer) {
  const [adam, layla] = [testAccounts.adam, testAccounts.layla].map(
    ({ login }) => world.memberByLogin(login)!.uuid,
  );
  return { adam, layla, thread: world.threadBetween(adam, layla)! };
}

/** Opens the chat with the other, or another address, and waits until signals can arrive. */
async function arrive(
  begin: Begin,
  server: RunningServer,
  who: 'adam' | 'layla',
  address?: string,
) {
  // Or their sheet would come up under a dialog about calls, where nothing can close it.
  for (const invitation of server.world.invitations) invitation.newFor = undefined;
  const ids = couple(server);
  const count = () => [...server.chat.devicesOf(ids[who])].filter((one) => one.isAvailable).length;
  const before = count();
  const page = await begin(who, address ?? `/chat/${ids[who === 'adam' ? 'layla' : 'adam']}`);
  await expect.poll(count).toBeGreaterThan(before);
  await watchMedia(page);
  return page;
}

function agreeBeforehand(server: RunningServer) {
  const { adam, thread } = couple(server);
  Object.assign(thread.call, { status: 'accepted', by: adam });
}

const press = (page: Page, testId: string) => page.getByTestId(testId).click();

const setClockAhead = (page: Page, ms: number) =>
  page.evaluate((ahead) => {
    const { now } = Date;
    Date.now = () => now() + ahead;
  }, ms);

test('two members agree, talk, and say how it was', async ({ begin, server }) => {
  const adam = await arrive(begin, server, 'adam');
  const layla = await arrive(begin, server, 'layla');
  await agreeToCalls(adam, layla);
  await expectAccessible(adam);

  await test.step('nothing is heard before the answer', async () => {
    await press(adam, 'call');
    await expect(layla.getByTestId('call-status')).toHaveText(/Adam is calling you/);
    await expect.poll(async () => (await readMedia(adam)).tones).toEqual(['ringback']);
    expect(await readMedia(layla)).toMatchObject({ microphones: ['muted'], tones: ['ringtone'] });
    expect(await readMedia(adam)).toMatchObject({ microphones: ['muted'] });
    for (const energy of await Promise.all([adam, layla].map(listen)))
      expect(energy).toBeLessThan(AUDIBLE);
  });

  await test.step('each hears the other, unless muted', async () => {
    await press(layla, 'call-answer');
    await Promise.all([adam, layla].map(expectToHear));
    for (const page of [adam, layla])
      expect(await readMedia(page)).toMatchObject({ voices: 1, tones: [] });
    await expectAccessible(layla);
    const microphone = adam.getByRole('switch', { name: 'Microphone' });
    await microphone.click();
    await expect.poll(() => listen(layla)).toBeLessThan(AUDIBLE);
    await expectToHear(adam);
    await microphone.click();
    await expectToHear(layla);
    await adam.keyboard.press('Escape');
    await expect(adam.getByTestId('call-time')).toHaveText(/^00:\d\d$/);
  });

  await test.step('a short call leaves a row', async () => {
    await hangUp(layla, adam);
    for (const page of [adam, layla]) await expect(page.getByTestId('call-ended')).toBeVisible();
  });

  await test.step('a long one asks for feedback; a fast clock hides no hang-up', async () => {
    await talk(layla, adam);
    await Promise.all([adam, layla].map((page) => setClockAhead(page, 120_000)));
    await hangUp(layla, adam);
    await press(adam, 'call-good');
    await expect(adam.getByText("That's good news!")).toBeVisible();
    await press(layla, 'call-bad');
    await layla.getByRole('radio', { name: 'Other' }).click();
    await layla.getByTestId('call-other-reason').fill('An echo');
    await expectAccessible(layla);
    await press(layla, 'call-feedback-submit');
    await expect(layla.getByTestId('call-ended')).toHaveCount(2);
    const call = { call_id: expect.any(String), call_time: expect.stringMatching(/^02:/) };
    await expect
      .poll(() => couple(server).thread.call.feedback)
      .toMatchObject([
        { ...call, feeling: 'happy' },
        { ...call, feeling: 'average', experience: 'other: An echo' },
      ]);
  });
});

test('the guide, a request withdrawn, put off, granted once, and calls turned off', async ({
  begin,
  server,
}) => {
  const layla = await arrive(begin, server, 'layla');
  const adam = await arrive(begin, server, 'adam', '/messages');
  await adam.evaluate(() => localStorage.removeItem('callGuideDisplay'));
  await adam.getByText('Layla', { exact: true }).first().click();

  await press(adam, 'call');
  for (const title of ['Your request is accepted', 'Need a break?']) {
    await press(adam, 'call-guide-next');
    await expect(adam.getByRole('heading', { name: title })).toBeInViewport({ ratio: 1 });
  }
  await press(adam, 'call-guide-next');
  await press(adam, 'send_request');
  await expect(layla.getByTestId('call-receive_first')).toBeVisible();
  await adam.getByRole('button', { name: /Cancel the request/ }).click();
  await press(adam, 'cancel_my_request');
  await expect(layla.getByTestId('call-receive_first')).toBeHidden();

  await press(adam, 'call');
  await press(adam, 'send_request');
  await press(layla, 'accept_that_this_time');
  await expect(adam.getByTestId('CallRequestAccepted')).toBeVisible();
  await talk(adam, layla);
  await hangUp(adam, layla);
  await expect(adam.getByTestId('CallRequestAccepted')).toBeHidden();

  await press(adam, 'call');
  await press(adam, 'send_request');
  const reloaded = layla
    .waitForResponse(/hide-notice/)
    .then(() => layla.waitForResponse(/canXmpp/));
  await press(layla, 'not_at_the_moment');
  await reloaded;
  await press(layla, 'call');
  await layla.getByTestId('call-receive').getByTestId('yes_lets_go').click();

  await layla.getByRole('button', { name: /Turn off calls/ }).click();
  await layla.getByRole('switch').click();
  await expect(adam.getByTestId('CallRequestDeactivated')).toBeVisible();
  await expect(adam.getByTestId('call')).toBeDisabled();
  await expect(layla.getByTestId('CallReceiveAccepted')).toBeHidden();
  await press(layla, 'call');
  await layla.getByRole('switch', { checked: false }).click();
  await adam.getByTestId('CallRequestReactivated').getByTestId('close-notice').click();
  await expect(adam.getByTestId('CallRequestReactivated')).toBeHidden();
});

test('a request waits for the end of writing, GIFs and reactions included', async ({
  begin,
  server,
}) => {
  const layla = await arrive(begin, server, 'layla');
  const adam = await arrive(begin, server, 'adam');
  await adam.clock.install();
  const request = adam.getByTestId('call-receive_first');
  const expectPeace = async () => {
    await adam.clock.fastForward(1000);
    await expect(request).toBeHidden();
  };
  const field = adam.getByTestId('chat-input');
  await field.pressSequentially('Salam');
  const arrived = adam.waitForResponse(/canXmpp/);
  await press(layla, 'call');
  await press(layla, 'send_request');
  await arrived;
  await expectPeace();
  await adam.keyboard.type(' Layla');
  await expect(field).toHaveValue('Salam Layla');
  await press(adam, 'send');
  await adam.getByTestId('message-menu').last().click();
  await expect(adam.getByTestId('joy')).toBeVisible();
  await expectPeace();
  await press(adam, 'gif-btn');
  await expectPeace();
  await press(adam, 'gif-btn');
  await expect(request).toBeVisible();
});

test('after a missed call the caller waits five minutes by the server’s clock', async ({
  begin,
  server,
}) => {
  agreeBeforehand(server);
  const ids = couple(server);
  const adam = await arrive(begin, server, 'adam', '/messages');
  await setClockAhead(adam, -3_600_000);
  const options = { call_status: 'missed', call_end_at: Math.floor(Date.now() / 1000) - 285 };
  server.world.store(ids.thread, { from: ids.adam, to: ids.layla, body: '', type: 3, options });
  await adam.goto(`/chat/${ids.layla}`);
  await setClockAhead(adam, -3_600_000);
  await expect(adam.getByTestId('call-countdown')).toHaveText(/^0:\d\d min$/);
  await expect(adam.getByTestId('call')).toBeDisabled();
  await expect(adam.getByTestId('call-missed')).toHaveCount(0);
  await expect(adam.getByTestId('call-back')).toBeEnabled();
  await expect(adam.getByTestId('call')).toBeEnabled();

  await adam.evaluate(() => {
    navigator.permissions.query = async () => ({ state: 'denied' }) as PermissionStatus;
  });
  await press(adam, 'call-back');
  await expect(adam.getByTestId('xmpp-message-error')).toContainText('microphone');

  await adam.evaluate(() => {
    navigator.permissions.query = async () => ({ state: 'granted' }) as PermissionStatus;
    navigator.mediaDevices.getUserMedia = async () => {
      throw new DOMException('', 'NotFoundError');
    };
  });
  await press(adam, 'call-back');
  await expect(adam.getByTestId('xmpp-message-error')).toContainText("isn't working");
  await expect(adam.getByTestId('screen-Call')).toHaveCount(0);
});

interface Scene {
  adam: Page;
  layla: Page;
  /** Opens the app on one more of her devices. */
  another: (address?: string) => Promise<Page>;
  server: RunningServer;
}

async function ring({ adam, layla }: Scene) {
  await press(adam, 'call');
  await expect(layla.getByTestId('incoming-call').getByTestId('call-answer')).toBeVisible();
}

/** Adam is in the chat and Layla in her list. One that loses her page gives her next. */
const ENDINGS: Record<string, (scene: Scene) => Promise<Page | void>> = {
  async refused(scene) {
    await ring(scene);
    await press(scene.layla, 'call-hang-up');
  },
  async cancelled(scene) {
    await ring(scene);
    await press(scene.adam, 'call-hang-up');
  },
  async 'cancelled before the relay has answered'({ adam, layla }) {
    let release = () => {};
    const held = new Promise<void>((resolve) => (release = resolve));
    await adam.route(NEW_SESSION, async (route) => {
      const response = await route.fetch();
      await held;
      await route.fulfill({ response });
    });
    await press(adam, 'call');
    await expect.poll(async () => (await readMedia(layla)).microphones).toEqual(['muted']);
    await press(adam, 'call-hang-up');
    await expect(adam.getByTestId('screen-Call')).toHaveCount(0);
    const told = adam.waitForRequest(/\/end\b/);
    release();
    await told;
    await adam.unroute(NEW_SESSION);
  },
  async 'placed with a press too many'({ adam, layla }) {
    await adam.getByTestId('call').dblclick();
    await press(layla, 'call-answer');
    await Promise.all([adam, layla].map(expectToHear));
    await hangUp(adam, layla);
  },
  async unanswered(scene) {
    await ring(scene);
    await expect(scene.adam.getByTestId('missed-call')).toBeVisible();
  },
  async busy({ adam, layla, another, server }) {
    const { world } = server;
    const yusuf = world.memberByLogin(testAccounts.yusuf.login)!.uuid;
    const thread = world.openThread(yusuf, couple(server).layla);
    world.store(thread, { from: yusuf, to: couple(server).layla, body: 'Salaam' });
    thread.call.status = 'accepted';
    const tablet = await another(`/chat/${yusuf}`);
    await press(tablet, 'call');
    await expect(tablet.getByRole('switch', { name: 'Microphone' })).toBeEnabled();
    const answer = adam.waitForResponse(NEW_SESSION);
    await press(adam, 'call');
    expect(await (await answer).json()).toEqual({ data: { busy: true, is_me: false } });
    await expectHungUp(adam);
    await hangUp(tablet, layla);
    await tablet.close();
  },
  async 'microphone denied'({ adam, layla }) {
    // The fake microphone is allowed whatever the browser's settings say.
    const prompt = await layla.evaluateHandle(() => {
      const { permissions, mediaDevices } = navigator;
      const [{ query }, { getUserMedia }] = [permissions, mediaDevices];
      permissions.query = async () => ({ state: 'prompt' }) as PermissionStatus;
      const asked = new Promise<() => void>((resolve) => {
        mediaDevices.getUserMedia = () => new Promise((_, refuse) => resolve(refuse));
      });
      return {
        refuse: async () => (await asked)(),
        restore() {
          permissions.query = query;
          mediaDevices.getUserMedia = getUserMedia;
        },
      };
    });
    await press(adam, 'call');
    await expect(layla.getByTestId('incoming-call')).toContainText('Waiting...');
    await prompt.evaluate(({ refuse }) => refuse());
    await expectHungUp(layla);
    await prompt.evaluate(({ restore }) => restore());
    await press(adam, 'call-hang-up');
  },
  async 'the other page closed'({ adam, layla, another }) {
    await talk(adam, layla);
    await layla.close();
    await expect(adam.getByTestId('screen-Call')).toHaveCount(0);
    return another();
  },
  async 'network lost'({ adam, layla }) {
    await talk(adam, layla);
    await layla.context().setOffline(true);
    await expectHungUp(layla);
    await layla.context().setOffline(false);
    await expect(adam.getByTestId('screen-Call')).toHaveCount(0);
  },
  async 'a second device answers'(scene) {
    const { adam, layla } = scene;
    const tablet = await scene.another();
    // The caller has pulled the first device's track by then.
    let release = () => {};
    const held = new Promise<void>((resolve) => (release = resolve));
    await tablet.route(NEW_SESSION, (route) => held.then(() => route.continue()));
    await ring(scene);
    release();
    await press(tablet, 'call-answer');
    await expectHungUp(layla);
    await Promise.all([adam, tablet].map(expectToHear));
    await hangUp(tablet, adam);
    await tablet.close();
  },
};

for (const [name, end] of Object.entries(ENDINGS))
  test(`an ending leaves nothing running: ${name}`, async ({ begin, server }) => {
    agreeBeforehand(server);
    const another = (address = '/messages') => arrive(begin, server, 'layla', address);
    const adam = await arrive(begin, server, 'adam');
    const first = await another();
    const layla = (await end({ adam, layla: first, another, server })) ?? first;
    await Promise.all([adam, layla].map(expectHungUp));

    // She calls, since he may have to wait.
    await layla.getByText('Adam', { exact: true }).first().click();
    await talk(layla, adam);
    await hangUp(adam, layla);
  });

test('nothing leads out of a call but its own button; a tapped notification waits', async ({
  begin,
  server,
}) => {
  agreeBeforehand(server);
  const adam = await arrive(begin, server, 'adam');
  const layla = await arrive(begin, server, 'layla');
  await talk(adam, layla);
  const followed = adam.waitForRequest(/firebaseClickEvent/);
  server.world.services.push(couple(server).adam, {
    title: 'Salam',
    body: 'Somebody new looks at your profile',
    data: { filter: 'visit', deeplink: 'Notifications', recipientId: `${couple(server).adam}` },
    isTapped: true,
  });
  await followed;
  await Promise.all([adam, layla].map((page) => page.goBack()));
  await Promise.all([adam, layla].map(expectToHear));
  for (const page of [adam, layla]) await expect(page).toHaveURL('/call');

  await hangUp(layla, adam);
  await expect(adam).toHaveURL('/notifications');
  await expect(layla.getByTestId('call-ended')).toBeVisible();
});

test('two who call each other at the same moment reach each other', async ({ begin, server }) => {
  agreeBeforehand(server);
  const adam = await arrive(begin, server, 'adam');
  const layla = await arrive(begin, server, 'layla');
  // His reaches the server first, when she has pressed already.
  const placed = adam.waitForResponse(NEW_SESSION);
  await layla.route(NEW_SESSION, (route) => placed.then(() => route.continue()), { times: 1 });
  await press(layla, 'call');
  await press(adam, 'call');
  await press(layla, 'call-answer');
  await Promise.all([adam, layla].map(expectToHear));
  await hangUp(adam, layla);
  for (const page of [adam, layla]) await expect(page.getByTestId('call-ended')).toBeVisible();
});

test('a third member can neither join nor end a call', async ({ begin, server, request }) => {
  agreeBeforehand(server);
  const adam = await arrive(begin, server, 'adam');
  const layla = await arrive(begin, server, 'layla');
  const placed = adam.waitForResponse(NEW_SESSION);
  await talk(adam, layla);
  const { callId, sessionId } = (await (await placed).json()).data;
  const { uuid, sessionDescription } = (await placed).request().postDataJSON();

  const { world } = server;
  const yusuf = world.memberByLogin(testAccounts.yusuf.login)!;
  const { puk, token } = world.sessions.open(yusuf.uuid, yusuf.puk);
  const headers = { 'x-orvane-puk': puk, 'x-orvane-token': token };
  const data = { uuid, sessionId, sessionDescription, action: 'end' };
  for (const [method, path] of [
    ['POST', ''],
    ['POST', `/${callId}/tracks`],
    ['PUT', `/${callId}/accept`],
    ['PUT', `/${callId}/end`],
  ]) {
    const answer = await request.fetch(`/api/v3/calls${path}`, { method, headers, data });
    expect(answer.status(), path).toBe(404);
  }
  // Nor does a signal count that a chat server would pass on from him.
  const json = { type: 'call', body: '', call: { action: 'end', id: callId, uuid } };
  world.deliverChat({ from: yusuf.uuid, to: couple(server).layla, threadId: 1, json });
  await Promise.all([adam, layla].map(expectToHear));
  await expect(layla.getByTestId('call-status')).toHaveText('Call in progress');
});

test('maintenance ends a call', async ({ begin, server, faults }) => {
  faults.allow(/503/);
  agreeBeforehand(server);
  const ids = couple(server);
  const adam = await arrive(begin, server, 'adam');
  await talk(adam, await arrive(begin, server, 'layla'));
  server.world.maintenance = true;
  // The app learns of it with its next request.
  server.world.publish(ids.adam, { type: 'refresh_thread', id_from: ids.layla });
  await expect(adam.getByTestId('maintenance')).toBeVisible();
  await expectHungUp(adam);
});
