/*
 * Checks the list of notifications and its bell, the request for a rating, and a double Back over
 * a window. `setNotices` fills the server's world before the page opens, so the first load meets a
 * known list. Later arrivals go through `world.notify`, and only once `chat.reaches` tells that
 * the member can be reached. What the page shows is then compared with the server's notices and
 * blocks, or with the requests that were sent.
 */
import type { Member } from '../local-server/world/member';
import type { World } from '../local-server/world/world';
import { expect, test, testAccounts, type Page } from './fixtures';
import { expectAccessible, openLogin, submitLogin } from './steps';
import { readWholeList } from './support/lists';

const memberOf = (world: World, account: keyof typeof testAccounts) =>
  world.memberByLogin(testAccounts[account].login)!;

/** Replaces a member's notifications by these, the latest first; each kind is "type/sub-type". */
function setNotices(world: World, to: Member, entries: [kind: string, from?: Member][]) {
  // Empties the one list that holds everybody's notices, so a second call would also drop those
  // set for another member.
  world.notices.splice(0);
  entries.forEach(([kind, from], i) => {
    const [type, subType = ''] = kind.split('/');
    // Entry 0 is one minute old, entry 6 seven minutes. None is from this very moment, so one that
    // arrives during the test is the newest.
    const at = new Date(Date.now() - (i + 1) * 60_000);
    const notice = { type, subType, at, body: '', isRead: false };
    world.notices.push({ ...notice, id: world.nextId(), to: to.uuid, from: from?.uuid ?? 0 });
  });
}

const bell = (page: Page) => page.getByTestId('notification-btn').filter({ visible: true });
const row = (page: Page, text: string) =>
  page.getByTestId('list-notifications').getByRole('button', { name: text });

test('each kind of notification leads where it should, and the bell counts right', async ({
  begin,
  server: { world, chat },
}) => {
  const [adam, layla, sara] = (['adam', 'layla', 'sara'] as const).map((one) =>
    memberOf(world, one),
  );
  setNotices(world, adam, [
    ['smile/love', layla],
    ['visit', sara],
    ['profile_photo_changed', sara],
    ['photo/refused'],
    ['text/accepted'],
    ['report/warning_reporter', sara],
    ['zendesk_notif'],
  ]);
  const page = await begin('adam');
  await expect(bell(page)).toHaveText('7');
  await expect.poll(() => chat.reaches(adam.uuid)).toBe(true);
  world.notify(adam, sara, { type: 'smile', subType: 'clap', text: 'smiled' });
  await expect(bell(page)).toHaveText('8');
  await page.reload();
  await expect(bell(page)).toHaveText('8');
  await bell(page).click();
  await expect(row(page, 'Sara applauded your answer')).toHaveCount(1);
  await expectAccessible(page);

  for (const [text, address] of [
    ['Layla loved your answer', `/profile/${layla.uuid}`],
    ['Sara saw your profile', `/profile/${sara.uuid}`],
    ['Selvane Thank you for your report', `/profile/${sara.uuid}`],
  ]) {
    await row(page, text).click();
    await expect(page).toHaveURL(address);
    await page.goBack();
  }
  const menuOf = (text: string) => row(page, text).locator('..').getByTestId('options');
  await menuOf('Layla loved').click();
  await page.getByRole('menuitem', { name: 'Message' }).click();
  await expect(page).toHaveURL(`/chat/${layla.uuid}`);
  await page.goBack();
  await menuOf('Sara saw').click();
  // An array asks for exactly these items: a visit offers Block alone, so the click below needs no
  // name.
  await expect(page.getByRole('menuitem')).toHaveText(['Block']);
  await page.getByRole('menuitem').click();
  await expect.poll(() => world.hasBlocked(adam.uuid, sara.uuid)).toBe(true);

  await page.getByTestId('filter-btn').click();
  await expectAccessible(page);
  await page.getByRole('radio', { name: 'Messages from Selvane' }).click();
  await expect(page.getByTestId('notification-bio-accepted')).toBeVisible();
  await expect(row(page, 'Layla loved')).toBeHidden();
  await row(page, 'Your photo has been declined').click();
  await expect(page).toHaveURL('/my-account');
  // The text/accepted and zendesk_notif notices were never tapped, yet they have to be read as
  // well.
  expect(world.notices.filter(({ isRead }) => !isRead)).toEqual([]);
});

test('without a pass a man sees the beginnings of names, and is led to the offers', async ({
  begin,
  server: { world },
}) => {
  const layla = memberOf(world, 'layla');
  const nour = [...world.members.values()].findLast(({ entity }) => entity === 2)!;
  // Names are cut to three letters here, as Layla to "Lay". This one has just three, so its row
  // can be found by the whole name.
  nour.name = 'نور';
  const visits = [layla, layla, layla, nour].map((one): [string, Member] => ['visit', one]);
  setNotices(world, memberOf(world, 'yusuf'), visits);
  const page = await begin('yusuf', '/notifications');
  await expect(page.getByTestId('notification-subscribe')).toHaveCount(1);
  await expect(page.getByTestId('options')).toHaveCount(0);
  await expectAccessible(page);
  // Her name doesn't turn the sentence around.
  await expect(row(page, nour.name).getByText('saw your profile')).toHaveCSS('direction', 'ltr');
  await row(page, 'Lay saw your profile').first().click();
  await expect(page).toHaveURL(/subscription/);
  await expect.poll(() => world.notices[0].isRead).toBe(true);
});

test('over a hundred notifications come once each, also when one arrives meanwhile', async ({
  begin,
  server: { world, chat },
}) => {
  const layla = memberOf(world, 'layla');
  const men = [...world.members.values()].filter(({ uuid, entity }) => uuid > 2000 && entity === 1);
  // 111 men are renamed: Visitor 0 comes late, Visitors 1 to 110 fill the list beforehand. The
  // order expected at the end is therefore 0, 1, 2 up to 110, without a gap or a repeat.
  const [late, ...visitors] = men
    .slice(0, 111)
    .map((man, i) => Object.assign(man, { name: `Visitor ${i}` }));
  setNotices(
    world,
    layla,
    visitors.map((man) => ['visit', man]),
  );
  const page = await begin('layla', '/notifications');
  // Names are matched by a part of the text, and "saw" keeps this from matching Visitor 10 or 100.
  await expect(row(page, 'Visitor 1 saw')).toBeVisible();
  await expect.poll(() => chat.reaches(layla.uuid)).toBe(true);
  // By now the first rows are loaded. The new notice moves all older ones down by one, which would
  // repeat a row if the rest were fetched by position.
  world.notify(layla, late, { type: 'smile', subType: 'clap', text: 'smiled' });
  await expect(row(page, 'Visitor 0 applauded')).toBeVisible();

  // Under another screen the list keeps its size: without one it would draw and load every row.
  const list = page.getByTestId('list-notifications');
  await page.getByTestId('notification-settings').click();
  await expect(list).toBeHidden();
  // Hidden by `display: none`, the list would measure 0 here.
  expect(await list.evaluate(({ clientHeight }) => clientHeight)).toBeGreaterThan(0);
  await page.goBack();

  // No more photos arrive. Rows are used again, without the face of the one before.
  await page.route(/face\.png/, () => {});
  const texts = await readWholeList(list, 'notification-row-item', /Visitor 110/);
  const faces = await list
    .locator('img[src*="face.png"]')
    .evaluateAll((images: HTMLImageElement[]) => images.map((face) => face.naturalWidth));
  // `naturalWidth` is 0 for a picture that never arrived; a face left over from an earlier row
  // would have a real width. Finding no pictures fails too, since the set must contain 0.
  expect(new Set(faces)).toEqual(new Set([0]));
  expect(texts.map((text) => /Visitor \d+/.exec(text)?.[0])).toEqual(
    [late, ...visitors].map(({ name }) => name),
  );
});

test('the server asks for a rating at a sign-in; a good one needs words', async ({
  page,
  server: { world },
}) => {
  world.turn(memberOf(world, 'layla').uuid, 'showRating', true);
  const sent: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes('rating.json'))
      sent.push(`${request.method()} ${request.postData()}`);
  });
  await openLogin(page);
  await submitLogin(page, testAccounts.layla.login, testAccounts.layla.password);
  await page.getByTestId('screen-discovery').waitFor();
  await page.getByTestId('rating-star-4').click();
  await expectAccessible(page);
  // Neither press may send anything while the review is empty: in the end the requests must be
  // just one POST and one PUT, both with the words.
  await page.getByTestId('rating-ok').click();
  await page.getByTestId('rating-ok').click();
  await expect(page.getByTestId('rating-review')).toHaveAttribute('aria-invalid', 'true');
  await page.getByTestId('rating-review').fill('Lovely');
  await page.getByTestId('rating-ok').click();
  await expect(page.getByTestId('app-rating')).toBeHidden();
  await expect
    .poll(() => sent)
    .toEqual(
      ['POST', 'PUT'].map((method) => expect.stringMatching(`^${method}.*rating\\W+4.*Lovely`)),
    );
});

test('Back pressed twice at once over a window leaves the address with its screen', async ({
  begin,
  context,
}) => {
  const page = await begin('adam');
  await page.getByTestId('tab-messages').click();
  await expect(page).toHaveURL('/messages');
  await page.getByTestId('tab-discovery').click();
  await bell(page).click();
  await page.getByTestId('filter-btn').filter({ visible: true }).last().click();
  await expect(page.getByRole('dialog')).toBeVisible();

  const browser = await context.newCDPSession(page);
  const { currentIndex, entries } = await browser.send('Page.getNavigationHistory');
  // Both targets are worked out from the same starting entry. Sent through the browser's own
  // protocol, which needs Chromium, the second press doesn't wait for the first to finish, as
  // `goBack` would.
  const presses = [1, 2].map((steps) =>
    browser.send('Page.navigateToHistoryEntry', { entryId: entries[currentIndex - steps].id }),
  );
  await Promise.all(presses);
  await expect(page.getByRole('dialog')).toBeHidden();
  // Either screen may win. What counts is that the address ends in /notifications exactly when the
  // list is visible.
  await expect
    .poll(
      async () =>
        page.url().endsWith('/notifications') ===
        (await page.getByTestId('list-notifications').isVisible()),
    )
    .toBe(true);
});
