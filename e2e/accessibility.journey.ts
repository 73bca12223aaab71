import { deliver } from '../local-server/world/messaging';
import { expect, test, testAccounts, type Page } from './fixtures';
import { expectAccessible, openLogin, submitLogin } from './steps';
import { memberOf, rowOf, seedChat, untilOnline, write } from './support/chatting';

const expectFocusInDialog = (page: Page) =>
  expect(page.getByRole('dialog').last().locator(':focus')).toHaveCount(1);

test('a language is chosen with keys alone', async ({ page }) => {
  await page.goto('/');
  const opener = page.getByTestId('btn-language-selector');
  await opener.waitFor();
  await expectAccessible(page);

  await opener.press('Enter');
  await expect(page.getByRole('dialog', { name: /language/i })).toBeVisible();
  await expectFocusInDialog(page);
  await expect(page.getByTestId('modal-backdrop')).not.toBeFocused();
  await expectAccessible(page);
  const greek = page.getByTestId('item-language-el');
  await greek.press('ArrowDown');
  await expect(greek).not.toBeFocused();
  await page.keyboard.press('ArrowUp');
  await greek.press('Space');
  await expect(page.getByTestId('login-button')).toHaveText('Σύνδεση');
  await expect(opener).toBeFocused();
});

test('the way in can be heard, and a wrong password leaves the focus in the dialog', async ({
  page,
}) => {
  await openLogin(page);
  await expectAccessible(page);
  await submitLogin(page, testAccounts.adam.login, 'not my password');
  await expect(page.getByTestId('text-login-error')).toBeVisible();
  await expectFocusInDialog(page);
  await expectAccessible(page);

  await page.getByTestId('input-username').press('Shift+Tab');
  await expect(page.getByTestId('close')).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(page.getByTestId('input-username')).toBeFocused();

  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expectAccessible(page);
  await page.getByTestId('login-phone').click();
  await expectAccessible(page);
  await page.getByTestId('country-code').click();
  await page.getByTestId('country-code-list').waitFor();
  await expectFocusInDialog(page);
  await expectAccessible(page);
});

test('of two windows that open at once the upper one has the keys', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('login-button').click();
  await page.getByTestId('login-phone').press('Enter');
  await page.getByTestId('country-code').press('Enter');
  await page.getByTestId('country-code-list').waitFor();
  await page.evaluate(() => Promise.all(document.getAnimations().map(({ finished }) => finished)));
  await expectFocusInDialog(page);
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('country-code-list')).toHaveCount(0);
  await expect(page.getByTestId('country-code')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

for (const account of ['adam', 'sara'] as const)
  test(`${account} hears the home page and its red dots, and changes tabs with keys`, async ({
    begin,
  }) => {
    const page = await begin(account);
    await page.getByTestId('recommend-profile-item').first().waitFor();
    await expect(page.getByRole('heading', { level: 1 })).toHaveCount(1);
    await expect(page.getByRole('tab', { name: 'Unread messages' })).toBeVisible();
    await expectAccessible(page);

    await page.getByRole('tab', { name: 'My profile' }).press('ArrowRight');
    await expect(
      page.getByRole('tab').filter({ has: page.getByTestId('tab-discovery') }),
    ).toBeFocused();
    await page.keyboard.press('ArrowLeft');
    await expect(page.getByRole('tab', { name: 'My profile' })).toBeFocused();
    await page.keyboard.press('Space');
    await expect(page).toHaveURL(/my-account$/);
  });

test('conversations are opened and deleted with keys alone', async ({ begin, server }) => {
  const { thread } = seedChat(server.world, ['Salam Adam']);
  thread.updatedAt = new Date();
  const page = await begin('adam', '/messages');
  const hers = page.getByTestId('thread-Layla');
  const deletion = page.getByRole('button', { name: 'Delete: Layla' });
  await page.getByTestId('service-messages').focus();
  await page.keyboard.press('Tab');
  await expect(hers).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('screen-Chat')).toBeVisible();
  await page.goBack();

  await hers.focus();
  const place = await hers.boundingBox();
  await page.keyboard.press('Tab');
  await expect(deletion).toBeFocused();
  await expect.poll(async () => (await hers.boundingBox())!.x).toBeLessThan(place!.x - 100);
  await page.keyboard.press('Tab');
  await expect.poll(() => hers.boundingBox()).toEqual(place);

  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Enter');
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).press('Enter');
  await expect(hers).toHaveCount(0);
});

test('a banner and the pages that cover the app can be heard', async ({ begin, server }) => {
  const page = await begin('adam');
  const { uuid } = server.world.memberByLogin(testAccounts.adam.login)!;
  await page.getByTestId('screen-discovery').waitFor();
  await expect.poll(() => server.chat.reaches(uuid)).toBe(true);
  await page.request.post(`/lab/members/${uuid}/actions/receiveInvitation`);
  await page.getByTestId('invitation-popup').waitFor();
  await expectAccessible(page);

  await page.goto('/vpn');
  await page.getByTestId('vpn').waitFor();
  await expectAccessible(page);

  server.world.maintenance = true;
  await page.goto('/');
  await page.getByTestId('maintenance').waitFor();
  await expectAccessible(page);

  server.world.maintenance = false;
  await page.evaluate(() => localStorage.setItem('forceUpdate', '999.0.0'));
  await page.reload();
  await page.getByTestId('force-update').waitFor();
  await expectAccessible(page);
});

test('a chat is opened with Enter and heard with who wrote what, and what arrives is said once', async ({
  begin,
  server,
}) => {
  const { world } = server;
  const { adam, layla, thread } = seedChat(world, ['Salam Adam', 'Salam Layla']);
  const sara = memberOf(world, 'sara');
  thread.messages.at(-2)!.sentAt = new Date(Date.now() - 48 * 3_600_000);
  thread.messages.at(-1)!.sentAt = new Date();
  const quoted = { uuid: 'quoted', body: 'Tea or coffee?' };
  for (const { from = layla, body = '', ...more } of [
    { from: adam, body: quoted.body, options: { uuid: 'quoted' } },
    { body: 'Tea', options: {}, parent: quoted },
    { options: { giphy: 'gone' } },
    { options: { ephemeral: 'photo', ephemeral_delay: 5, read: '0' } },
    { options: { voice_uuid: 'voice', voice_length: '00:07', duration: 7, meters: [10] } },
    { options: { reveal_photo: 'on' } },
    { options: { call_status: 'ended', call_time: '03:10' } },
  ])
    world.store(thread, {
      from: from.uuid,
      to: from === adam ? layla.uuid : adam.uuid,
      body,
      ...more,
    });

  const page = await begin('adam', '/messages');
  await untilOnline(server, adam);
  const entry = page.getByTestId('thread-Layla');
  await entry.press('Enter');
  await expect(page.getByRole('heading', { name: 'Layla', level: 1 })).toBeFocused();
  await expect(page.getByTestId('message-list')).toMatchAriaSnapshot(`
    - text: /day$/
    - article:
      - text: /^Layla, \\d+:\\d+ Salam Adam$/
      - button "Message options"
    - text: Today
    - article: /^You, \\d+:\\d+ Salam Layla$/
    - article: /^You, \\d+:\\d+ Tea or coffee\\?$/
    - article:
      - text: /^Layla, \\d+:\\d+ Reply to Adam Tea or coffee\\? Tea$/
      - button "Message options"
    - article:
      - text: /^Layla, \\d+:\\d+ This GIF is no longer available$/
      - button "Message options"
    - article:
      - text: /^Layla, \\d+:\\d+$/
      - button "Tap to see the photo"
    - article:
      - text: /^Layla, \\d+:\\d+$/
      - button "Play the voice message"
      - slider "Voice message" [disabled]
      - text: "00.07"
      - button "Message options"
    - article: /^Layla, \\d+:\\d+ Layla revealed their photo$/
    - article: /^Layla, \\d+:\\d+ Audio call 03:10$/
  `);
  await expectAccessible(page);

  const options = page.getByTestId('message-menu').last();
  await options.press('Enter');
  await expect(page.getByRole('dialog', { name: 'Message options' })).toBeFocused();
  await page.getByTestId('report-message').press('Enter');
  await page.getByRole('dialog', { name: 'Report the voice message' }).press('Escape');
  await expect(options).toBeFocused();

  const say = (from: typeof layla, body: string, times = 1) => {
    const between = world.openThread(from.uuid, adam.uuid);
    const message = world.store(between, { from: from.uuid, to: adam.uuid, body, options: {} });
    while (times--) deliver(world, from, adam, between, message);
  };
  await write(page, 'Mine');
  say(sara, 'Elsewhere');
  say(layla, 'Here', 2);
  await expect(page.getByRole('log').getByRole('paragraph')).toHaveText(['Layla: Here']);

  await page.getByTestId('back-btn').press('Enter');
  await expect(entry).toBeFocused();
});

test('a chat is heard from the oldest message to the newest, however it is scrolled', async ({
  begin,
  server,
}) => {
  const { layla } = seedChat(
    server.world,
    Array.from({ length: 60 }, (_, i) => `Line ${i}.`),
  );
  const page = await begin('adam', `/chat/${layla.uuid}`);
  await expect(rowOf(page, 'Line 59.')).toBeInViewport();
  const list = page.getByTestId('message-list');
  const expectOrder = () =>
    expect(async () => {
      const lines = (await list.ariaSnapshot()).match(/(?<=Line )\d+/g)!.map(Number);
      expect(lines).toEqual(lines.toSorted((a, b) => a - b));
    }).toPass();

  await expectOrder();
  for (const oldest of [40, 20, 0]) {
    await expect(async () => {
      await list.evaluate((element) => element.scroll(0, 0));
      await expect(rowOf(page, `Line ${oldest}.`)).toBeInViewport({ timeout: 1000 });
    }).toPass();
    await expectOrder();
  }
  await page.getByTestId('scroll-to-bottom').click();
  await expect(rowOf(page, 'Line 59.')).toBeInViewport();
  await expectOrder();
});

test('the plans are heard with what each has, and answers with their question', async ({
  begin,
}) => {
  const page = await begin('yusuf', '/choose-plan-subscription');
  await expect(page.getByRole('radiogroup')).toMatchAriaSnapshot(`
    - radiogroup "Choose the subscription that suits you":
      - radio "Plus"
      - radio "Elite" [checked]
  `);
  await expect(page.getByRole('table')).toMatchAriaSnapshot(`
    - table "Compare Selvane subscriptions":
      - 'row "Sort your invitations Plus: No Elite: Yes"'
  `);
  const [plus, elite] = await page.getByRole('radio').all();
  await elite.press('ArrowRight');
  await expect(plus).toBeFocused();
  await page.keyboard.press('Space');
  await expect(plus).toBeChecked();
  await page.keyboard.press('Tab');
  await expect(page.getByTestId('info-super_invitation')).toBeFocused();
  await page.keyboard.press('Shift+Tab');
  await expect(plus).toBeFocused();
  await expectAccessible(page);

  await page.goto('/edit-my-profile');
  await page.getByRole('button', { name: 'My body type' }).click();
  await expect(page.getByRole('radiogroup')).toMatchAriaSnapshot(`
    - radiogroup "I am":
      - radio "Slim"
      - radio "Muscular"
      - radio "Normal"
      - radio "Heavyset" [checked]
  `);
  await expectAccessible(page);
});
