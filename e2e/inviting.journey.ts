import dayjs from 'dayjs';

import { answer, invitationsLeft, invite } from '../local-server/world/inviting';
import { InvitationStatus } from '../local-server/world/records';
import type { World } from '../local-server/world/world';
import { expect, test, testAccounts, type Page } from './fixtures';
import { expectAccessible, touchDrag } from './steps';

const memberOf = (world: World, account: keyof typeof testAccounts) =>
  world.memberByLogin(testAccounts[account].login)!;

/** Without a pass, the form comes once the ten seconds are over. */
async function likePhoto(page: Page) {
  await page.getByTestId('heart-photo').filter({ visible: true }).first().click();
  await page.getByTestId('input-invitation-message').waitFor();
}

test.describe('on a new device', () => {
  test.use({ showsOffers: true });

  test('the tutorial moves, follows a finger, and comes once', async ({ begin }) => {
    const page = await begin('layla', '/search');
    const next = page.getByTestId('tour-reaction-next-btn');
    const moves = async (id: string) => {
      const before = await page.getByTestId(id).boundingBox();
      await expect
        .poll(() => page.getByTestId(id).boundingBox(), { intervals: [100] })
        .not.toEqual(before);
    };
    await moves('tour-heart');
    await expectAccessible(page);
    const upright = page.viewportSize()!;
    await page.setViewportSize({ width: 844, height: 390 });
    await expect(page.getByText('Tap the heart on a photo')).toBeInViewport({ ratio: 1 });
    await page.setViewportSize(upright);

    await next.click();
    const message = page.getByTestId('modal-reactionTour').locator('canvas');
    const drawn = () => message.evaluate((canvas: HTMLCanvasElement) => canvas.toDataURL());
    const frames = new Set<string>();
    await expect
      .poll(async () => frames.add(await drawn()).size, { intervals: [300] })
      .toBeGreaterThan(4);
    await expectAccessible(page);

    await touchDrag(page.getByRole('heading', { name: 'Add a message' }), { x: -180, y: 0 });
    await expect(next).toHaveText('Finish');
    await expect(page.getByTestId('tour-reaction-close-btn')).toBeHidden();
    await expect(message).toBeHidden();
    await moves('tour-hand');
    await expectAccessible(page);
    // The bell lies under it.
    await next.dblclick();
    await expect(page.getByTestId('modal-reactionTour')).toBeHidden();
    await expect(page).toHaveURL(/search$/);
    expect(await page.evaluate(() => localStorage.reactionTourDisplayed)).toBe('true');
  });

  test('a man hears of his free invitations after noon, and then of the one he received', async ({
    begin,
    page,
    server: { world },
  }) => {
    world.turn(memberOf(world, 'yusuf').uuid, 'freeInvitationsLeft', true);
    await page.clock.install({ time: new Date(`${dayjs().format('YYYY-MM-DD')}T15:00:00Z`) });
    await begin('yusuf');
    await expect(page.getByTestId('modal-freeInvitation')).toContainText('10 free invitations');
    await expectAccessible(page);
    await page.getByRole('button', { name: 'Discover the profiles' }).click();

    await page.clock.fastForward(31_000);
    const sheet = page.getByTestId('modal-highlightInvitation');
    await expect(sheet.getByRole('heading')).toHaveText(/^.{3} likes you\s!\s🥳$/);
    await expectAccessible(page);
    await sheet.getByRole('button', { name: 'Answer' }).click();
    await expect(page).toHaveURL(/subscription/);

    // After another start it tells only what is new since.
    const [yusuf, layla] = [memberOf(world, 'yusuf'), memberOf(world, 'layla')];
    answer(world, invite(world, yusuf, layla, {}), yusuf, layla, InvitationStatus.accepted);
    await page.goto('/discovery');
    const unread = page.getByTestId('highlighted-invitation');
    await expect(unread).toContainText('+2');
    await unread.getByRole('button', { name: 'Close' }).click({ trial: true });
    await page.clock.fastForward(31_000);
    await expect(sheet.getByRole('heading')).toHaveText(/^Lay has accepted your invitation/);
  });

  test('nothing opens over a man who is writing', async ({ begin, page, server: { world } }) => {
    const [adam, layla, sara] = (['adam', 'layla', 'sara'] as const).map((one) =>
      memberOf(world, one),
    );
    answer(world, invite(world, adam, sara, {}), adam, sara, InvitationStatus.accepted);
    await page.clock.install();
    await begin('adam', `/chat/${layla.uuid}`);
    const field = page.getByTestId('chat-input');
    await field.pressSequentially('Salam');
    await page.clock.fastForward(31_000);
    await field.pressSequentially(' Layla, how was your day?', { delay: 100 });
    await expect(field).toHaveValue('Salam Layla, how was your day?');
    await page.getByTestId('send').click();
    await expect(field).toHaveValue('');
    await page.clock.fastForward(1000);
    await page.keyboard.type('Mine was long', { delay: 100 });
    await expect(field).toHaveValue('Mine was long');
    await page.getByTestId('back-btn').click();
    await expect(page.getByTestId('modal-highlightInvitation')).toBeVisible();
  });
});

test('a message without a pass may hold no contact details, and waits for a super invitation', async ({
  begin,
  server: { world },
}) => {
  const [yusuf, layla] = [memberOf(world, 'yusuf'), memberOf(world, 'layla')];
  yusuf.superInvitationsLeft = 0;
  for (let uuid = 2001; invitationsLeft(world, yusuf) > 1; uuid += 2)
    world.addInvitation(yusuf, world.members.get(uuid)!);
  const page = await begin('yusuf', `/profile/${layla.uuid}`);
  const input = page.getByTestId('input-invitation-message');
  await page.getByTestId('heart-photo').filter({ visible: true }).first().click();
  await expect(page.getByTestId('cooldown-text')).toBeVisible();
  await expectAccessible(page);

  await page.getByTestId('btn-send-super-like').click();
  await expect(page.getByText('Add a message to send your super like')).toBeVisible();
  await expectAccessible(page);
  await input.fill('Find me on IG');
  await page.getByTestId('btn-send-like').click();
  await expect(page.getByTestId('protect-account-sheet')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Edit my message' }).click();
  await expect(input).toBeFocused();

  await input.fill(' A bright smile! ');
  await page.getByTestId('btn-send-super-like').click();
  await expect(input).toBeHidden();
  await page.keyboard.press('Escape');
  await likePhoto(page);
  await expect(input).toHaveValue('A bright smile!');

  await page.route(/invitation\/like/, (route) => route.abort(), { times: 1 });
  await page.getByTestId('btn-send-like').click();
  await expect(page.getByTestId('xmpp-message-error')).toBeVisible();
  await page.getByTestId('btn-send-like').click();
  await expect(page.getByTestId('modal-lastFreeInvitation')).toBeVisible();
  await expectAccessible(page);
  expect(world.invitationBetween(yusuf.uuid, layla.uuid)).toMatchObject({
    message: 'A bright smile!',
    reaction: { section_kind: 'photo', section_id: String(layla.photos[0].id) },
  });
  await page.getByRole('button', { name: 'Subscribe' }).click();
  await expect(page).toHaveURL(/subscription/);
});

test('a message that met the offers comes back, and an unknown number leads nobody to them', async ({
  begin,
  server: { world },
}) => {
  const [yusuf, layla] = [memberOf(world, 'yusuf'), memberOf(world, 'layla')];
  const { length } = world.invitations;
  for (let uuid = 2001; invitationsLeft(world, yusuf) > 0; uuid += 2)
    world.addInvitation(yusuf, world.members.get(uuid)!);
  const page = await begin('yusuf', '/invitations');
  await expect(page.getByTestId('free-invitations')).toContainText('0');
  await page.goto(`/profile/${layla.uuid}`);
  await likePhoto(page);
  const words = 'A bright smile! '.repeat(10).trim();
  const field = page.getByTestId('input-invitation-message');
  await field.fill(words);
  // All of it can be read.
  await expect.poll(() => field.evaluate((one) => one.scrollHeight - one.clientHeight)).toBe(0);
  await page.getByTestId('btn-send-like').click();
  await expect(page).toHaveURL(/subscription/);

  world.invitations.splice(length);
  await page.route(/account\/statistic/, (route) => route.abort());
  await page.goto('/invitations');
  await expect(page.getByTestId('invitations-title')).toBeVisible();
  await expect(page.getByTestId('free-invitations')).toBeHidden();
  await page.goto(`/profile/${layla.uuid}`);
  await likePhoto(page);
  await expect(field).toHaveValue(words);
  await page.getByTestId('btn-send-like').click();
  await expect
    .poll(() => world.invitationBetween(yusuf.uuid, layla.uuid))
    .toMatchObject({ message: words });
});

test('a member who must verify the account does so with Facebook, and then may invite', async ({
  begin,
  server: { world },
}) => {
  world.turn(memberOf(world, 'adam').uuid, 'mustVerify', true);
  const page = await begin('adam', `/profile/${memberOf(world, 'sara').uuid}`);
  await page.getByTestId('heart-photo').filter({ visible: true }).first().click();
  await expect(page.getByTestId('oauth-verification')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Verify', exact: true }).click();
  await expectAccessible(page);
  const accounts = page.waitForEvent('popup');
  await page.getByTestId('login-facebook').click();
  const profile = page.waitForResponse(/profile\/1001/);
  await (await accounts).getByText(testAccounts.adam.login).click();
  await expect(page.getByText('You can now sign in with Facebook')).toBeVisible();
  await profile;
  await page.getByRole('button', { name: 'Continue' }).click();
  await likePhoto(page);
});

test('the page about the new brand can’t be closed', async ({ begin, server: { world } }) => {
  world.turn(memberOf(world, 'sara').uuid, 'forceDownloadOtherApp', true);
  const page = await begin('sara');
  await page.context().route(/play\.google/, (route) => route.fulfill({ body: '' }));
  const store = page.waitForEvent('popup');
  await page.getByTestId('btn-download-selvane').click();
  await expect(await store).toHaveURL(/id=com\.dunmere\.selvane/);
  await page.keyboard.press('Escape');
  await expectAccessible(page);
  await expect(page.getByTestId('modal-forceSelvane')).toBeVisible();
});
