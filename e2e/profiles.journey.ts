import type { Route } from '@playwright/test';

import type { World } from '../local-server/world/world';
import { expect, test, type Page } from './fixtures';
import { expectAccessible } from './steps';
import { addNotch } from './support/notch';

const [ADAM, YUSUF, LAYLA, SARA] = [1001, 1002, 1003, 1004];

/** Tabs and screens beneath stay in the page. */
const shown = (page: Page, testID: string) =>
  page.getByTestId(testID).filter({ visible: true }).first();
const name = (page: Page) => shown(page, 'profile-name-bar').getByRole('heading');
const visited = (world: World, uuid: number) => [...(world.visits.get(uuid) ?? [])];
const lastVisited = (world: World, uuid: number) => world.member(visited(world, uuid).at(-1))!;

/** Waits until the server has counted so many visits and the last of them is readable. */
async function reach(page: Page, world: World, viewer: number, count: number) {
  await expect.poll(() => visited(world, viewer).length).toBe(count);
  const member = lastVisited(world, viewer);
  await expect(name(page)).toHaveText(member.name);
  await expect(shown(page, 'profile-actions')).toBeAttached();
  return member;
}

async function invite(page: Page, message: string, button = 'btn-send-like') {
  await shown(page, 'heart-photo').click();
  await page.getByTestId('input-invitation-message').fill(message);
  await page.getByTestId(button).click();
}

const waitingFor = (world: World, woman: number) =>
  world.invitations.filter(({ to, status }) => to === woman && status === 0);

test('a man reacts to a photo of his match, and her browser announces it', async ({
  begin,
  server: { world, chat },
}) => {
  const adam = await begin('adam');
  await adam.getByTestId('perfect-match-profile-btn').click();
  const first = await reach(adam, world, ADAM, 1);
  await expectAccessible(adam);
  // The name is pinned before the buttons above could cover it.
  await shown(adam, 'profile-name-bar').evaluate((bar) => bar.scrollIntoView());
  await expect(adam.getByTestId('profile-pinned-bar')).toBeVisible();
  // Who has written is told to members with a pass.
  first.premium = true;
  const hers = await begin(first.uuid);
  await expect.poll(() => chat.reaches(first.uuid)).toBe(true);

  await invite(adam, 'What a lovely smile');
  await expect(hers.getByTestId('xmpp-message-info')).toContainText('Adam');
  expect(world.invitationBetween(ADAM, first.uuid)).toMatchObject({
    message: 'What a lovely smile',
    reaction: { section_kind: 'photo', section_id: String(first.photos[0].id) },
  });

  // The second match takes the place of the first, and the last leads home.
  const second = await reach(adam, world, ADAM, 2);
  await expect(adam.getByTestId('screen-profile')).toHaveCount(1);
  await shown(adam, 'skip').click();
  await expect(adam.getByTestId('screen-profile')).toHaveCount(0);
  await expect(adam.getByTestId('screen-discovery')).toBeVisible();
  await expect.poll(() => world.skipped.get(ADAM)?.has(second.uuid)).toBe(true);

  await adam.goto(`/profile/${first.uuid}`);
  await expect(adam.getByTestId('invitation-bar')).toContainText(first.name);
  await adam.getByTestId('invitation-sent').scrollIntoViewIfNeeded();
  await expect(adam.getByTestId('invitation-bar')).toBeHidden();
  await expect(adam.getByTestId('profile-pinned-bar')).toBeVisible();
  await adam.getByTestId('invitation-sent').click();
  await expect(adam).toHaveURL(/invitations$/);
});

test('under a notch, too, the name stands above the tabs, and above the answer to an invitation', async ({
  begin,
  server: { world },
}) => {
  const adam = world.member(ADAM)!;
  world.addInvitation(adam, world.member(SARA)!);
  // A notice lies there as well.
  adam.birthdate = `1997-${new Date().toISOString().slice(5, 10)}`;
  for (const who of ['adam', 'sara'] as const) {
    const page = await begin(who);
    await addNotch(page);
    await page.goto(who === 'adam' ? '/search' : `/profile/${ADAM}`);
    const beneath = who === 'adam' ? page.getByRole('tablist') : page.getByTestId('answer-bar');
    await expect(async () => {
      const bar = await shown(page, 'profile-name-bar').boundingBox();
      expect(bar!.y + bar!.height).toBeLessThan((await beneath.boundingBox())!.y);
    }).toPass();
  }
});

test('an invitation without an answer goes out once, and holds up no other', async ({
  begin,
  server: { world },
  faults,
}) => {
  faults.allow(/ERR_FAILED|Network Error/);
  const page = await begin('adam');
  await page.getByTestId('recommend-profile-item').first().click();
  const first = await reach(page, world, ADAM, 1);
  let answer = () => {};
  const late = new Promise<void>((resolve) => (answer = resolve));
  const lines = {
    async late(route: Route) {
      const response = await route.fetch();
      await late;
      await route.fulfill({ response });
    },
    async deaf(route: Route) {
      await route.fetch();
      await route.abort();
    },
    cut: (route: Route) => route.abort(),
    good: (route: Route) => route.continue(),
  };
  let line: keyof typeof lines = 'late';
  await page.route(/invitation\/like/, (route) => lines[line](route));

  await invite(page, 'Salam');
  await expect.poll(() => world.invitationBetween(ADAM, first.uuid)).toBeTruthy();
  await page.getByTestId('btn-cancel-draft-modal').click();
  await expect(page.getByTestId('input-invitation-message')).toBeHidden();
  await shown(page, 'skip').click();

  const second = await reach(page, world, ADAM, 2);
  line = 'deaf';
  await invite(page, 'Salam');
  const third = await reach(page, world, ADAM, 3);
  expect(world.invitationBetween(ADAM, second.uuid)).toBeTruthy();

  // "Cancel" came too late, which the member hears.
  answer();
  await expect(page.getByText(`already sent an invitation to ${first.name}`)).toBeVisible();

  line = 'cut';
  await invite(page, 'Salam');
  await expect(page.getByTestId('xmpp-message-error')).toBeVisible();
  line = 'good';
  await page.getByTestId('btn-send-like').click();
  await expect.poll(() => world.invitationBetween(ADAM, third.uuid)).toBeTruthy();
});

test('an invitation written anew, while a cancelled one was on its way, says that it came too late', async ({
  begin,
  server: { world },
}) => {
  const page = await begin('adam', '/');
  const { uuid, name: invited } = await reach(page, world, ADAM, 1);
  let answer = () => {};
  const released = new Promise<void>((resolve) => (answer = resolve));
  await page.route(/invitation\/like/, async (route) => {
    const response = await route.fetch();
    await released;
    await route.fulfill({ response });
  });
  await invite(page, 'First words');
  await expect.poll(() => world.invitationBetween(ADAM, uuid)).toBeTruthy();
  await page.getByTestId('btn-cancel-draft-modal').click();
  await expect(page.getByTestId('input-invitation-message')).toBeHidden();
  await invite(page, 'Second words');
  answer();
  await expect(page.getByTestId('input-invitation-message')).toBeHidden();
  await expect(page.getByText(`already sent an invitation to ${invited}`).first()).toBeVisible();
  expect(world.invitationBetween(ADAM, uuid)?.message).toBe('First words');
  // She is still on display.
  await shown(page, 'skip').click();
  await reach(page, world, ADAM, 2);
});

test('words with a heart go into the chat of two who talk, and accept whoever has asked', async ({
  begin,
  server: { world },
}) => {
  const [adam, yusuf, sara] = [ADAM, YUSUF, SARA].map((uuid) => world.member(uuid)!);
  const said = (uuid: number) => world.threadBetween(LAYLA, uuid)?.messages.at(-1)?.body;
  const asked = world.addInvitation(yusuf, world.member(LAYLA)!, { message: 'Salam' });
  const hers = await begin('layla', `/profile/${ADAM}`);
  await invite(hers, 'What a lovely hat');
  await expect.poll(() => said(ADAM)).toBe('What a lovely hat');
  await hers.goto(`/profile/${YUSUF}`);
  await invite(hers, 'Salam yourself');
  await expect.poll(() => said(YUSUF)).toBe('Salam yourself');
  expect(asked.status).toBe(1);
  // Whom she has answered she has read.
  await expect
    .poll(() => world.threadBetween(LAYLA, YUSUF)?.messages[0])
    .toMatchObject({
      body: 'Salam',
      isRead: true,
    });

  // His own invitation stands: there is nothing to write.
  world.addInvitation(adam, sara);
  const his = await begin('adam', `/profile/${SARA}`);
  await shown(his, 'heart-photo').click();
  await expect(his.getByTestId('xmpp-message-success')).toContainText('already sent');
  await expect(his.getByTestId('input-invitation-message')).toBeHidden();
});

test('he browses, skips, takes a second chance and sends a super invitation', async ({
  begin,
  server: { world },
}) => {
  Object.assign(world.member(ADAM)!, { secondChancesLeft: 2 });
  const page = await begin('adam');
  await page.getByTestId('recommend-profile-item').nth(1).click();
  const first = await reach(page, world, ADAM, 1);
  await expectAccessible(page);
  await expect(page.getByTestId('second-chance')).toBeHidden();
  await shown(page, 'skip').click();
  const second = await reach(page, world, ADAM, 2);
  await expect.poll(() => world.skipped.get(ADAM)?.has(first.uuid)).toBe(true);
  await expect(name(page)).toBeFocused();

  // Another tab in between doesn't lose the place, nor the second chance.
  await page.getByTestId('tab-discovery').click();
  await page.getByTestId('tab-search').click();
  await expect(name(page)).toHaveText(second.name);

  await page.getByTestId('second-chance').dblclick();
  await expect(name(page)).toHaveText(first.name);
  await page.getByTestId('last-second-chance').getByRole('button', { name: 'Continue' }).click();
  expect(world.skipped.get(ADAM)?.has(first.uuid)).toBe(false);

  // The player of the animation is there before it is needed.
  const player = page.waitForRequest(/dotlottie-player/);
  await shown(page, 'heart-photo').click();
  await player;
  await page.getByTestId('input-invitation-message').fill('I had to come back');
  await page.getByTestId('btn-send-super-like').click();
  await expect(page.getByTestId('super-invitations-left')).toContainText('2 × super invitation');
  expect(world.invitationBetween(ADAM, first.uuid)).toMatchObject({ isSuper: true });
  await page.getByTestId('super-invitations-left').getByLabel('Close').click();
  await expect(name(page)).toHaveText(second.name);
  await expect(name(page)).toBeFocused();
});

test('browsing goes on over pages, with the card of a product after fifteen members', async ({
  begin,
  server: { world },
}) => {
  Object.assign(world.member(ADAM)!, { boostsLeft: 0, incognitoUntil: new Date(2100, 0) });
  // Their window would open in the middle of a press.
  world.invitations.splice(0);
  const page = await begin('adam', '/');
  await expect(page.getByTestId('incognito-mode-tooltip-content')).toBeVisible();
  await page.getByTestId('menu-backdrop').click();
  await page.getByTestId('btn-incognito-tooltip-close').click();
  await page.getByRole('switch').click();
  await expect(page.getByTestId('btn-incognito-tooltip-close')).toBeHidden();
  expect(world.member(ADAM)?.incognitoUntil).toBeUndefined();

  for (let count = 1; count <= 15; count++) {
    await reach(page, world, ADAM, count);
    await shown(page, 'skip').click();
  }
  await expect(page.getByTestId('feed-promo-boost').getByRole('heading')).toBeFocused();
  await shown(page, 'skip').click();
  await reach(page, world, ADAM, 16);
  await expect.poll(() => world.skipped.get(ADAM)?.size).toBe(15);
});

test('a list that begins anew brings nobody twice; who is blocked as its last shows it', async ({
  begin,
  server: { world },
}) => {
  const women = [...world.members.values()].filter(({ entity }) => entity === 2);
  world.invitations.splice(0);
  world.skipped.set(ADAM, new Set(women.slice(8).map(({ uuid }) => uuid)));
  const page = await begin('adam', '/');
  await reach(page, world, ADAM, 1);
  // The list is asked for anew before the server has heard of the last skip.
  const anew = page.waitForResponse(/users\/recommend.*start=0/);
  let skips = 0;
  await page.route(/profile\/skip/, async (route) => {
    if (++skips === 5) await anew;
    await route.continue();
  });
  const end = page.getByTestId('search-nobody-left');
  const names: (string | null)[] = [];
  while (!(await end.isVisible())) {
    const member = await name(page).textContent();
    names.push(member);
    await expect(shown(page, 'profile-actions')).toBeAttached();
    await shown(page, 'skip').click();
    await expect(async () => {
      expect((await end.isVisible()) || (await name(page).textContent()) !== member).toBe(true);
    }).toPass();
  }
  expect(names).toHaveLength(visited(world, ADAM).length);

  await expect(shown(page, 'heart-photo')).toBeVisible();
  await shown(page, 'profile-menu').click();
  await page.getByTestId('menu-add_to_my_blacklist').click();
  await expect(page.getByTestId('heart-photo').filter({ visible: true })).toHaveCount(0);
});

test('browsing says when no list has come, and asks again', async ({ begin, page, faults }) => {
  faults.allow(/ERR_FAILED/);
  await page.route(/v4\/users\//, (route) => route.abort());
  await begin('adam', '/search');
  await expect(page.getByTestId('failure')).toBeVisible();
  await page.unroute(/v4\/users\//);
  await page.getByTestId('failure-retry').click();
  await expect(name(page)).toBeVisible();
});

test('a man without a pass waits for his heart, and runs out of invitations and visits', async ({
  begin,
  server: { world },
}) => {
  const yusuf = world.member(YUSUF)!;
  for (let uuid = 2001; uuid < 2021; uuid += 2) world.addInvitation(yusuf, world.member(uuid)!);
  // Three of the day's fifty visits are left.
  world.visits.set(YUSUF, new Set(Array.from({ length: 47 }, (_, i) => -i)));
  const page = await begin('yusuf', '/');
  await reach(page, world, YUSUF, 48);

  await shown(page, 'heart-photo').click();
  await expect(page.getByTestId('modal-nonPremiumReactModal')).toBeVisible();
  await page.getByTestId('btn-send-like').click();
  await expect(page).toHaveURL(/subscription$/);
  await expect(shown(page, 'screen-choose-plan')).toContainText("You're out of invites");
  await page.goBack();

  for (const count of [49, 50]) {
    await shown(page, 'skip').click();
    await reach(page, world, YUSUF, count);
  }
  // The count comes with the profile that is fetched ahead.
  await expect(async () => {
    await shown(page, 'skip').click();
    await expect(page).toHaveURL(/subscription$/, { timeout: 3_000 });
  }).toPass();
  await expect(shown(page, 'screen-choose-plan')).toContainText("You've hit today's max visits");
  expect(visited(world, YUSUF).length).toBeLessThanOrEqual(51);

  // The next day any screen may hear of it first.
  world.visits.delete(YUSUF);
  await page.goBack();
  await expect(page).toHaveURL(/discovery$/);
  await page.getByTestId('tab-demandes').click();
  await expect(shown(page, 'free-invitations')).toBeVisible();
  await page.getByTestId('tab-search').click();
  await shown(page, 'skip').click();
  await reach(page, world, YUSUF, 1);
});

test('a thin profile may visit ten others a day', async ({ begin, server: { world } }) => {
  Object.assign(world.member(YUSUF)!, { summary: '', profileAnswers: [] });
  const page = await begin('yusuf', '/');
  for (let count = 1; count <= 10; count++) {
    await reach(page, world, YUSUF, count);
    await shown(page, 'skip').click();
  }
  await expect(page.getByTestId('modal-limitVisitProfile')).toBeVisible();
  expect(visited(world, YUSUF)).toHaveLength(10);
});

test('a woman answers invitations from the bar of a profile', async ({
  begin,
  server: { world },
}) => {
  const [accepted, refused] = waitingFor(world, LAYLA);
  const page = await begin('layla', `/profile/${accepted.from}`);
  let answers = 0;
  page.on('request', (one) => (answers += Number(/invitation\/state/.test(one.url()))));
  // The second tap neither closes the dialog again nor answers twice.
  await page.getByTestId('bar-accept').dblclick();
  await expectAccessible(page);
  await page.getByTestId('answer-later').dblclick();
  await expect(page.getByTestId('answer-bar')).toBeHidden();
  expect(accepted.status).toBe(1);
  expect(answers).toBe(1);
  await page.getByTestId('discuss').click();
  await expect(page).toHaveURL(new RegExp(`chat/${accepted.from}$`));

  await page.goto(`/profile/${refused.from}`);
  await page.route(/invitation\/state/, (route) => route.abort(), { times: 2 });
  await page.getByTestId('bar-refuse').click();
  await expect(page.getByTestId('xmpp-message-error')).toBeVisible();
  await page.getByTestId('bar-refuse').click();
  await expect(page.getByTestId('screen-discovery')).toBeVisible();
  await expect.poll(() => refused.status).toBe(2);
});

test('while browsing she is told that men have invited her, and accepts two at once', async ({
  begin,
  server: { world },
}) => {
  const page = await begin('sara');
  const card = page.getByTestId('recommend-profile-item').first();
  await card.waitFor();
  await page.route(/v4\/profile\/2\d+\?/, (route) => {
    const man = world.member(/profile\/(\d+)/.exec(route.request().url())?.[1])!;
    if (!world.invitationBetween(man.uuid, SARA)) world.addInvitation(man, world.member(SARA)!);
    return route.continue();
  });
  await card.click();
  const man = await reach(page, world, SARA, 1);
  await expect(page.getByTestId('invitation-bar')).toContainText(`${man.name} has already sent`);
  const answers: Route[] = [];
  await page.route(/invitation\/state/, (route) => void answers.push(route));
  await page.getByTestId('bar-view').click();
  await page.getByTestId('answer-later').click();
  await page.getByTestId('bar-skip').click();
  const next = await reach(page, world, SARA, 2);
  await page.getByTestId('bar-view').click();
  await page.getByTestId('accept-and-chat').click();
  await expect(page).toHaveURL(new RegExp(`chat/${next.uuid}$`));
  for (const index of [0, 1]) {
    await expect.poll(() => answers.length).toBeGreaterThan(index);
    await answers[index].continue();
  }
  await page.getByTestId('back-btn').click();
  await expect(page.getByTestId('invitation-bar')).toBeHidden();
});

test('the clear address of a private photo never reaches the viewer', async ({
  begin,
  page,
  server: { world },
}) => {
  for (const member of world.members.values()) member.photoPrivate = member.entity === 2;
  const traffic: Promise<string>[] = [];
  page.on('response', (response) => {
    const isJson = response.headers()['content-type']?.includes('json');
    traffic.push(isJson ? response.text().catch(() => '') : Promise.resolve(response.url()));
  });
  await begin('adam', '/');
  await reach(page, world, ADAM, 1);
  await shown(page, 'skip').click();
  const { photos } = await reach(page, world, ADAM, 2);
  await expect(page.locator(`img[src*="/${photos[0].id}/blurred.png"]`)).toBeVisible();

  const clear = (await Promise.all(traffic)).join().matchAll(/photos\/(\d+)(\/face)?\.png/g);
  const own = world.member(ADAM)!.photos.map(({ id }) => id);
  expect([...clear].map(([, id]) => Number(id)).filter((id) => !own.includes(id))).toEqual([]);
});

test('a photo stays hidden until the profile tells whether it is private', async ({
  begin,
  page,
  server: { world },
}) => {
  const [photo] = world.member(LAYLA)!.photos;
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  const photos = page.waitForResponse(new RegExp(`/photos/${LAYLA}`));
  await page.route(new RegExp(`/profile/${LAYLA}\\?`), async (route) => {
    const reply = await route.fetch();
    const body = (await reply.text()).replace('"photo_private":0', '"photo_private":1');
    await (await photos).finished();
    await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve)));
    await route.fulfill({ response: reply, body });
  });
  await begin('adam', `/profile/${LAYLA}`);
  await expect(page.locator(`img[src*="/${photo.id}/blurred.png"]`)).toBeVisible();
  const clear = new RegExp(`/${photo.id}/\\w+/whole.png`);
  expect(asked.filter((url) => clear.test(url))).toEqual([]);
});

test('whoever is reported or blocked is passed over; a block can be taken back', async ({
  begin,
  server: { world },
}) => {
  const page = await begin('adam', '/');
  const reported = await reach(page, world, ADAM, 1);
  // A second tap falls on "Block this member".
  await shown(page, 'profile-menu').dblclick();
  await page.getByTestId('menu-report_abuse').click();
  await expect(page.getByTestId('submit')).toBeDisabled();
  await page.getByRole('radio', { name: 'Scam or fraud' }).click();
  await expectAccessible(page);
  await page.getByTestId('submit').click();
  await page.getByTestId('textarea').fill(`   ${'x'.repeat(49)}   `);
  await page.getByTestId('submit-report').click();
  await expect(page.getByText('50 characters min')).toBeVisible();
  await page.getByTestId('textarea').fill('x'.repeat(50));
  await page.getByTestId('submit-report').click();

  const blocked = await reach(page, world, ADAM, 2);
  expect(world.hasBlocked(ADAM, reported.uuid)).toBe(true);
  await shown(page, 'profile-menu').click();
  await page.getByTestId('menu-add_to_my_blacklist').click();
  await reach(page, world, ADAM, 3);

  await page.goto(`/profile/${blocked.uuid}`);
  await shown(page, 'profile-menu').click();
  await expect(page.getByTestId('heart-photo')).toHaveCount(0);
  await page.getByTestId('menu-unblock_this_person').click();
  await expect(shown(page, 'heart-photo')).toBeVisible();
});

test('an ended connection closes the profile on both sides', async ({ begin, server }) => {
  const layla = await begin('layla', `/profile/${ADAM}`);
  await expect(layla.getByTestId('discuss')).toBeAttached();
  await expect.poll(() => server.chat.reaches(LAYLA)).toBe(true);
  const adam = await begin('adam', `/profile/${LAYLA}`);
  await shown(adam, 'profile-menu').click();
  await adam.getByTestId('menu-delete_connection').click();
  await expect(adam.getByText('Do you want to continue?')).toBeVisible();
  await adam.getByRole('button', { name: 'Delete the connection' }).click();
  for (const page of [adam, layla]) await expect(page.getByTestId('screen-profile')).toBeHidden();
});

test('a profile that is gone says so; one that the network lost stays', async ({
  begin,
  context,
  faults,
}) => {
  faults.allow(/404|ERR_FAILED|ERR_INTERNET_DISCONNECTED/);
  const page = await begin('adam', '/profile/999999');
  await expect(page.getByText('This profile is no longer active')).toBeVisible();
  await expect(page.getByTestId('screen-discovery')).toBeVisible();
  for (const address of ['/profile/nobody', '/profile']) {
    await page.goto(address);
    await expect(page.getByText('This profile is no longer active')).toBeVisible();
    await expect(page.getByTestId('screen-discovery')).toBeVisible();
  }

  await page.route(/v4\/profile\/2001\?/, (route) => route.abort());
  await page.goto('/profile/2001');
  await expect(page.getByText('No internet connection').first()).toBeVisible();
  await expect(page.getByTestId('screen-profile').getByTestId('failure')).toBeVisible();
  await page.unrouteAll();
  await context.setOffline(true);
  await context.setOffline(false);
  await expect(page.getByTestId('profile-details')).toBeAttached();
});

test.describe('who comes back and may be located', () => {
  test.use({ permissions: ['geolocation'], geolocation: { latitude: 48.86, longitude: 2.35 } });

  test('sees a member, also when the lists are there before the screen', async ({
    begin,
    page,
  }) => {
    const lists = Promise.all(
      ['recommend', 'perfect-match'].map((list) => page.waitForResponse(`**/users/${list}?*`)),
    );
    await page.route(/__common/, (route) => lists.then(() => route.continue()));
    await begin('adam', '/');
    await expect(name(page)).toBeVisible();
  });
});
