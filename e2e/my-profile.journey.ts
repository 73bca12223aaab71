/*
 * Drives a member's own profile in the browser against a local server: the photo grid, the
 * confidential mode, boosts, what a pass gives and the questions about gaps in the profile. The
 * tests work from both ends: they change a member's record in the server's world, act through the
 * page, and compare the page with that same record. Records are live objects, so seeding has to
 * come before the step that loads the data, or be followed by something that makes the page load
 * it again.
 */
import sharp from 'sharp';

import type { RunningServer, TestAccount } from '../local-server/start';
import { expect, test, testAccounts, type Page } from './fixtures';
import { expectAccessible, mouseDrag, tapTwice } from './steps';

// The cards stand still until they are turned.
test.use({ contextOptions: { reducedMotion: 'reduce' } });

/**
 * Hands out the server's own record, not a copy: setting `photos` on it changes what the page is
 * given, and uploads show up in it.
 */
const memberOf = ({ world }: RunningServer, account: TestAccount) =>
  world.memberByLogin(testAccounts[account].login)!;

const tile = (page: Page, slot: number) => page.getByTestId(`photo-tile-${slot}`);
const row = (page: Page, name: string | RegExp) =>
  page.getByRole('dialog').getByRole('button', { name });

/** All under one name, as a camera gives them. */
async function pick(page: Page, width: number) {
  const buffer = await sharp('e2e/photos/astronaut.png').resize(width).png().toBuffer();
  // Waiting starts before the click, because a chooser that opens at once would otherwise be
  // missed.
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('option-1').click();
  await (await chooser).setFiles({ name: 'image.png', mimeType: 'image/png', buffer });
}

/** The picture's width tells it apart on the server. */
async function add(page: Page, slot: number, width: number, isReplacing = false) {
  await tile(page, slot).click();
  if (isReplacing) await row(page, /^Replace/).click();
  await pick(page, width);
  await page.getByTestId('keep-photo').click();
}

async function choose(page: Page, slot: number, action: RegExp) {
  await tile(page, slot).click();
  await row(page, action).click();
  // The dialog must be gone before the next step, or the next tap would meet it instead of a tile.
  await expect(page.getByTestId('cancel')).toBeHidden();
}

test('a member adds, replaces, sorts and deletes photos', async ({ begin, server, faults }) => {
  const sara = memberOf(server, 'sara');
  sara.photos = [8001, 8002, 9001, 9002, 9003].map((id) => ({ id, state: 'APPROVED' }));
  // Seeded photos have no size and appear by id, uploaded ones by width, so a list such as [303,
  // 9003, 301, 302] tells both origin and order.
  const held = () => sara.photos.map(({ id, size }) => size?.width ?? id);
  const page = await begin('sara', '/my-account');
  await page.getByTestId('btn-camera-profile').click();
  await expect(tile(page, 4).locator('img')).toHaveAttribute('src', /9003/);
  await expectAccessible(page);

  await test.step('the tapped photo is deleted, though another was refused meanwhile', async () => {
    await tile(page, 1).click();
    // The dialog is open for 8002 in slot 1 when 8001 leaves the server's list and 8002 moves up
    // to slot 0. Deleting by slot would now hit 9001; deleting by photo leaves [9001, 9002, 9003],
    // as expected below.
    sara.photos.shift();
    server.world.publish(sara.uuid, { type: 'photo', body: 'A photo was refused' });
    await expect(tile(page, 0).locator('img').last()).toHaveAttribute('src', /8002/);
    await row(page, /^Delete/).click();
    await expect(tile(page, 0).locator('img').last()).toHaveAttribute('src', /9001/);
    expect(held()).toEqual([9001, 9002, 9003]);
  });

  await test.step('a refused deletion frees the grid; stored photos change at once', async () => {
    faults.allow(/400|delete picture|upload picture/);
    // With `times: 1` the first deletion is refused and the second reaches the server, which needs
    // a grid that can be tapped again.
    await page.route(
      '**/photos/single/*',
      (route) => route.fulfill({ status: 400, json: { errors: [{ message: 'Not now' }] } }),
      { times: 1 },
    );
    await choose(page, 0, /^Delete/);
    await expect(page.getByText('Not now')).toBeVisible();
    await choose(page, 0, /^Delete/);
    await expect(tile(page, 0).locator('img').last()).toHaveAttribute('src', /9002/);
    await choose(page, 1, /main/i);
    await expect(tile(page, 0).locator('img').last()).toHaveAttribute('src', /9003/);
    expect(held()).toEqual([9003, 9002]);
  });

  await test.step('new pictures wait, also through a failed upload', async () => {
    // Slot 5 is tapped, but the picture lands in slot 2, the first free one after the two stored
    // photos.
    await add(page, 5, 301);
    // Neither the browser's Back nor a hasty second tap leads on from the grid.
    for (const drop of [() => page.goBack(), () => page.getByTestId('drop-photo').dblclick()]) {
      await tile(page, 5).click();
      await pick(page, 400);
      await page.getByTestId('photo-preview').waitFor();
      await drop();
      await expect(tile(page, 2).locator('img')).toBeVisible();
    }
    await add(page, 5, 302);
    // The grid goes from [9003, 9002, 301, 302] to [9003, 303, 301, 302], and with 303 as main to
    // [303, 9003, 301, 302]. Slot 1 then holds 9003, which is still the main photo on the server
    // as nothing has been submitted, so its deletion is refused.
    await add(page, 1, 303, true);
    await choose(page, 1, /main/i);
    await choose(page, 1, /^Delete/);
    await expect(page.getByText(/You can.t delete your profile picture/)).toBeVisible();
    await row(page, 'I understand').click();

    // One upload request fails and later ones pass. A picture lost or stored twice by the second
    // submit would show in the list compared below.
    await page.route(
      '**/photos/upload*',
      (route) => route.fulfill({ status: 400, json: { errors: [{ message: 'Too busy' }] } }),
      { times: 1 },
    );
    await page.getByTestId('btn-submit-photo').click();
    await expect(page.getByText('Too busy')).toBeVisible();
    // No photo waits for the list of those that are there.
    await page.route(/v4\/photos\/\d/, () => {}, { times: 1 });
    // The empty handler above never answers, so that request stays open; the screen must close all
    // the same.
    await page.getByTestId('btn-submit-photo').click();
    await expect(page.getByTestId('screen-photos')).toBeHidden();
    expect(held()).toEqual([303, 9003, 301, 302]);
    await expect(page.getByTestId('btn-camera-profile').locator('img').last()).toHaveAttribute(
      'src',
      new RegExp(`/${sara.photos[0].id}/`),
    );
  });
});

test('the confidential mode hides a face from others, until it is turned off', async ({
  begin,
  server,
}) => {
  const adam = memberOf(server, 'adam');
  const page = await begin('adam', '/my-account');
  const visitor = await begin('sara');
  // Loads the profile afresh as another member. The photo's id is in the address whether it is
  // blurred or not, so one locator serves both before and after the mode is turned off.
  async function visit() {
    await visitor.goto(`/profile/${adam.uuid}`);
    return visitor.locator(`img[src*="/photos/${adam.photos[0].id}/"]`).first().getAttribute('src');
  }

  await page.getByTestId('btn-camera-profile').click();
  await page.getByTestId('switch-private-photo').click();
  await page.getByTestId('back').click();
  await expect(page.getByTestId('face-mosaic').first()).toBeVisible();
  // The button is checked with none, one and two boxes ticked, so it has to wait for all three.
  for (const index of [0, 1, 2]) {
    await expect(page.getByTestId('btn-validate-condition')).toBeDisabled();
    await page.getByTestId(`checkbox-condition-${index}`).click();
  }
  await expectAccessible(page);
  await page.getByTestId('btn-validate-condition').click();
  const portrait = page.getByTestId('btn-camera-profile').locator('img').last();
  await expect(portrait).toHaveAttribute('src', /blurred.*v_blur=\d+/);
  expect(await visit()).toContain('blurred');
  // Comparing the whole address across a reload makes sure that the number in `v_blur` isn't
  // renewed with each load.
  const address = await portrait.getAttribute('src');
  await page.reload();
  await expect(portrait).toHaveAttribute('src', address!);

  await page.getByTestId('btn-camera-profile').click();
  await page.getByTestId('switch-private-photo').click();
  await page.getByTestId('btn-submit-photo').click();
  await expect(page.getByTestId('btn-understand-congratulate')).toBeVisible();
  await expect(page.getByTestId('btn-submit-photo')).toBeDisabled();
  await page.getByTestId('btn-understand-congratulate').click();
  await expect(page.getByTestId('screen-photos')).toBeHidden();
  expect(await visit()).not.toContain('blurred');
});

test('a member without a photo adds one before she boosts, and the boost counts down', async ({
  begin,
  server,
}) => {
  const sara = Object.assign(memberOf(server, 'sara'), { photos: [], boostsLeft: 2 });
  server.world.turn(sara.uuid, 'mandatoryPhoto', true);
  const page = await begin('sara', '/my-account');
  const card = page.getByTestId('card-profile-boost');
  await page.getByTestId('btn-use-boost').click();
  await expect(page.getByRole('heading', { name: 'You need to add a photo' })).toBeVisible();
  await expect(tile(page, 3)).toBeHidden();
  await add(page, 2, 300);
  await page.getByTestId('btn-submit-photo').click();
  await expect(page.getByTestId('btn-camera-profile').locator('img').last()).toHaveAttribute(
    'src',
    /photos/,
  );

  await page.getByTestId('btn-use-boost').click();
  await expect(card.getByRole('timer')).toContainText('1:00');
  expect(sara.boostsLeft).toBe(1);
  await expectAccessible(page);

  // The new end is read after the reload. The pattern accepts 50 to 59 seconds, which leaves room
  // for a slow start.
  sara.boostUntil = new Date(Date.now() + 59_000);
  await page.clock.install();
  await page.reload();
  await expect(card.getByRole('timer')).toContainText(/5\ds/);
  // Jumping 60 seconds moves the page's clock, not the server's, where the boost would still have
  // most of its minute left. Clearing it first lets the server agree that it is over.
  sara.boostUntil = undefined;
  await page.clock.fastForward(60_000);
  await expect(page.getByTestId('btn-use-boost')).toBeVisible();

  // Turning the cards by their button doesn't press it.
  await mouseDrag(page.getByTestId('btn-use-boost'), { x: -120 });
  await expect(page.getByTestId('card-profile-boost')).not.toBeInViewport();
  expect(sara.boostsLeft).toBe(1);

  // The keyboard brings a card into sight before it can press its button.
  await page.getByTestId('card-back-profile').getByRole('button').focus();
  await page.getByTestId('btn-use-boost').focus();
  await expect(page.getByTestId('btn-use-boost')).toBeInViewport({ ratio: 1 });
});

test('the tab tells what a pass gives, or offers one', async ({ begin }) => {
  const adam = await begin('adam', '/my-account');
  await adam.getByTestId('tier-badge').click();
  await expect(adam.getByRole('listitem')).toHaveCount(5);
  await adam.getByTestId('advanced-search-info').click();
  await expect(adam.getByRole('heading', { name: 'Advanced search' })).toBeVisible();
  await expect(adam.getByTestId('subscription-card')).toBeHidden();

  const yusuf = await begin('yusuf', '/my-account');
  await yusuf.getByTestId('btn-subscribe').click();
  await expect(yusuf).toHaveURL(/subscription/);
});

test('after some minutes a member is asked what the profile lacks, and no hasty tap answers', async ({
  begin,
  page,
  server,
}) => {
  const { me } = memberOf(server, 'sara');
  for (const name of ['job', 'languages', 'smoke']) delete me[name];
  // The first `begin` uses the `page` fixture, so the clock can be replaced before the app starts
  // its timers.
  await page.clock.install();
  await begin('sara');
  const fill = page.getByRole('button', { name: 'Fill in' });
  // It comes with the counters, which are read twice a minute.
  await expect(async () => {
    // Each round jumps just over half a minute, enough for one more reading of the counters, and
    // then looks for half a second before the next jump.
    await page.clock.fastForward(31_000);
    await expect(fill).toBeVisible({ timeout: 500 });
  }).toPass();
  // Until the dialog has come to rest: a tap beside it would close it.
  await page.clock.runFor(1000);

  await tapTwice(fill);
  await expectAccessible(page);
  // Had the second tap counted, the question after this one would be skipped too, and the Turkish
  // box couldn't be ticked.
  await tapTwice(page.getByTestId('skip-button'));
  await page.getByRole('checkbox', { name: 'Turkish' }).click();
  await page.getByTestId('continue-button').click();
  await page.getByRole('radio', { name: "I don't smoke" }).click();
  await page.getByTestId('continue-button').click();
  await expect(page.getByTestId('modal-profileEvolve')).toBeHidden();
  expect(me).toMatchObject({ job: [99], languages: [expect.any(Number)] });
  expect(me.languages).not.toEqual([999]);
});
