import type { Route } from '@playwright/test';

import { ageOf } from '../local-server/world/member';
import type { World } from '../local-server/world/world';
import { expect, test, testAccounts, type Page } from './fixtures';
import { expectAccessible, mouseDrag, touchDrag } from './steps';

const memberOf = (world: World, account: keyof typeof testAccounts) =>
  world.memberByLogin(testAccounts[account].login)!;

const gauge = (page: Page) => page.getByTestId('count-search-container');

async function press(page: Page, ...testIDs: string[]) {
  for (const testID of testIDs) await page.getByTestId(testID).click();
}

/** Presses what starts a search, and sees its first result on the screen. */
async function browse(page: Page, start: () => Promise<void>) {
  const answered = page.waitForResponse(/criteria-filter.*order=DEFAULT&size/);
  await start();
  const response = await answered;
  const { USERS, COUNT } = (await response.json()).CONTENT;
  await expect(page.getByTestId('screen-search-filter')).toBeHidden();
  await expect(page.getByTestId('screen-search')).toContainText(USERS[0].name);
  const query = Object.fromEntries(new URL(response.url()).searchParams);
  return { query, count: COUNT as number, first: USERS[0] };
}

async function findPlace(page: Page, typed: string, name: string) {
  await press(page, 'btn-location', 'switch-choose-location');
  await page.getByTestId('input-place').fill(typed);
  return page.getByRole('radio', { name, exact: true }).first();
}

async function choosePlace(page: Page, typed: string, name: string) {
  const found = await findPlace(page, typed, name);
  await found.click();
  await press(page, 'btn-apply-location');
  await expect(page.getByTestId('location-summary')).toHaveText(name);
}

test('a search leads from the form to its results, and is still there afterwards', async ({
  begin,
  server: { world },
}) => {
  const page = await begin('adam', '/search');
  await press(page, 'btn-search-header-filter');
  await expect(gauge(page)).toHaveText('Add filters for a targeted search');
  await expect(page.getByTestId('btn-search')).toBeDisabled();

  await press(page, 'switch-birthday');
  await expect(gauge(page)).toHaveText('Very few potential matches');
  await page.getByRole('button', { name: /^Remove: .*birthday/ }).click();
  await press(page, 'switch-require-photo');
  await expect(gauge(page)).toHaveText('Lots of potential matches');

  await press(page, 'goto-criteria-selection');
  await expect(page.getByTestId('btn-apply-criteria')).toBeDisabled();
  await page.getByRole('checkbox', { name: 'From 22 to 34' }).click();
  await expectAccessible(page);
  await press(page, 'btn-apply-criteria', 'switch-online');
  await expect(page.getByTestId('chip-age')).toHaveText('Between 22 and 34 years old');
  await expect(gauge(page)).toHaveText('Some potential matches');
  await expectAccessible(page);

  const { first } = await browse(page, () => press(page, 'btn-search'));
  expect(ageOf(world.members.get(first.uuid)!)).toBeLessThanOrEqual(34);

  await press(page, 'btn-search-header-filter');
  await expect(page.getByTestId('chip-online')).toBeVisible();
  await press(page, 'btn-reset-filters');
  await expect(page.getByTestId('saved-filter-item-current_search')).toBeHidden();
  await expect(gauge(page)).toHaveText('Add filters for a targeted search');
});

test('a search of three ends with the third, and a reset leads back to the recommendations', async ({
  begin,
  server: { world },
  faults,
}) => {
  const women = [...world.members.values()].filter(({ entity, active }) => entity === 2 && active);
  const today = new Date().toISOString().slice(5, 10);
  women.forEach((one, i) => (one.birthdate = `1997-${[31, 32, 33].includes(i) ? today : '02-03'}`));
  const page = await begin('adam', '/search-filter');
  const cross = page.getByTestId('skip').filter({ visible: true }).first();
  const name = page.getByTestId('profile-name-bar').getByRole('heading').first();
  const skipped = () => [...(world.skipped.get(1001) ?? [])];

  faults.allow(/ERR_FAILED/);
  await page.route(/criteria-filter.*start=10/, (route) => route.abort());
  await press(page, 'switch-birthday');
  await browse(page, () => press(page, 'btn-search'));
  for (const count of [1, 2]) {
    await cross.click();
    await expect.poll(() => skipped().length).toBe(count);
  }
  const last = women.slice(31, 34).find(({ uuid }) => !skipped().includes(uuid))!;
  await expect(name).toHaveText(last.name);
  await cross.click();
  await expect(page.getByTestId('xmpp-message-error')).toBeVisible();
  await expect(page.getByTestId('search-nobody-left')).toBeHidden();
  await page.unroute(/criteria-filter.*start=10/);
  await cross.click();
  await cross.click();
  await expect(page.getByTestId('search-nobody-left')).toContainText('No potential matches');
  await expectAccessible(page);
  await expect(name).toHaveText(last.name);
  expect(skipped()).toHaveLength(2);

  await page.getByRole('link', { name: 'Adjust my filters' }).click();
  await press(page, 'btn-reset-filters', 'btn-search-filter-back');
  await expect(page.getByTestId('search-nobody-left')).toBeHidden();
  await expect(name).not.toHaveText(last.name);
  await cross.click();
  await expect.poll(() => skipped().length).toBe(3);
});

test('a search that finds nobody says so, also when it ends before anybody is shown', async ({
  begin,
  page,
}) => {
  const found = page.waitForResponse(/criteria-filter.*order=DEFAULT&size/);
  await page.route(/v4\/users\/(?!criteria)/, async (route) => {
    await (await found).finished();
    await route.continue();
  });
  await page.route(/criteria-filter.*order=DEFAULT&size/, async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    json.CONTENT.USERS = [];
    await route.fulfill({ response, json });
  });
  await begin('adam', '/search-filter');
  await press(page, 'switch-require-photo', 'btn-search');
  await expect(page.getByTestId('search-nobody-left')).toContainText('No potential matches');
  await expect(page.getByTestId('profile-name-bar').first()).toBeVisible();
});

test('a late result leaves the member where they have gone meanwhile', async ({ begin }) => {
  const page = await begin('adam', '/search-filter');
  const asked = new Promise<Route>(
    (resolve) => void page.route(/criteria-filter.*order=DEFAULT&size/, resolve, { times: 1 }),
  );
  await press(page, 'switch-require-photo', 'btn-search', 'tab-myaccount');
  const { first } = await browse(page, async () => (await asked).continue());
  await expect(page).toHaveURL(/my-account$/);

  await press(page, 'tab-search');
  await expect(page.getByTestId('screen-search')).toContainText(first.name);
});

test('a search is saved, renamed, edited, used after a reload, and deleted', async ({
  begin,
  faults,
}) => {
  const page = await begin('adam', '/search-filter');
  await choosePlace(page, 'franc', 'France');
  await press(page, 'btn-save-filter');
  await page.getByTestId('field-save-filter-name').fill('   ');
  await expect(page.getByTestId('btn-confirm-save-filter')).toBeDisabled();
  await page.getByTestId('field-save-filter-name').fill(' Paris & co ');
  const saved = page.waitForResponse(/v4\/filter\?/);
  await page.getByTestId('btn-confirm-save-filter').dblclick();
  await saved;

  faults.allow(/filter\/list|ERR_FAILED/);
  await page.route(/filter\/list/, (route) => route.abort(), { times: 1 });
  await press(page, 'tab-saved-searches', 'failure-retry');
  const card = page.getByTestId('saved-filter');
  await expect(card).toContainText('Paris & co');
  await expect(card.getByTestId('chip-country')).toHaveText('France');
  await expectAccessible(page);

  // The new name is on its way for as long as the search is edited.
  const renaming = new Promise<Route>(
    (resolve) => void page.route(/v4\/filter\/\d+\/\d+/, resolve, { times: 1 }),
  );
  await press(page, 'btn-modifier-saved-filter', 'menu-option-rename');
  await page.getByTestId('field-rename-filter').fill('Across the Channel');
  await press(page, 'btn-confirm-rename-filter');

  await press(page, 'btn-modifier-saved-filter', 'menu-option-edit');
  await expect(page.getByTestId('location-summary')).toHaveText('France');
  await press(page, 'switch-online', 'switch-online');
  await expect(page.getByTestId('btn-cancel-edit-filter')).toBeVisible();
  await press(page, 'switch-online', 'btn-submit-edit-filter');
  await (await renaming).continue();
  await expect(card.getByTestId('chip-online')).toBeVisible();
  await expect(card).toContainText('Across the Channel');

  await page.reload();
  await press(page, 'tab-saved-searches');
  const run = page.getByRole('button', { name: 'Across the Channel', exact: true });
  const { query } = await browse(page, () => run.click());
  expect(query).toMatchObject({ 'search[country]': 'FR', 'search[online]': '1' });

  await press(page, 'btn-search-header-filter');
  await expect(page.getByTestId('switch-online')).toBeChecked();
  await press(page, 'tab-saved-searches');
  // Another device deletes it first.
  faults.allow(/404/);
  await page.route(
    /v4\/filter\/\d+\/\d+/,
    async (route) => {
      await route.fetch();
      await route.continue();
    },
    { times: 1 },
  );
  await mouseDrag(run, { x: -150 });
  await press(page, 'delete', 'btn-confirm-delete-filter');
  await expect(page.getByText('You have 0 saved search')).toBeVisible();
});

test('a city is found by a name with an accent, a country before the towns of its name', async ({
  begin,
}) => {
  const page = await begin('adam', '/search-filter');
  const upright = page.viewportSize()!;
  await page.setViewportSize({ width: 844, height: 390 });
  await expect(await findPlace(page, 'lyon', 'Lyon')).toBeInViewport({ ratio: 0.9 });
  await page.keyboard.press('Escape');
  await page.setViewportSize(upright);

  await choosePlace(page, 'Saint-Éti', 'Saint-Étienne');
  await expect(page.getByTestId('chip-city')).toHaveText('Saint-Étienne');
  await page.getByTestId('location-summary').getByRole('button').click();
  await choosePlace(page, 'lebanon ', 'Lebanon');
  await expect(page.getByTestId('chip-country')).toHaveText('Lebanon');
  await page.getByTestId('location-summary').getByRole('button').click();
  // The ampersand reaches the server whole.
  await choosePlace(page, 'bosnia & h', 'Bosnia & Herzegovina');
  await expect(gauge(page)).not.toContainText('Add filters');
});

test('a count and a place search that fail say so, and can be asked for again', async ({
  begin,
  faults,
}) => {
  faults.allow(/ERR_FAILED/);
  const page = await begin('adam', '/search-filter');
  await page.route(/countOnly/, (route) => route.abort(), { times: 1 });
  await press(page, 'switch-require-photo', 'count-retry');
  await expect(gauge(page)).toHaveText('Lots of potential matches');

  await press(page, 'btn-location', 'switch-choose-location');
  await page.getByTestId('input-place').fill('Xyzzy');
  await expect(page.getByText('No results found')).toBeVisible();
  await page.route(/input=Lyon/, (route) => route.abort(), { times: 1 });
  await page.getByTestId('input-place').fill('Lyon');
  await press(page, 'places-retry');
  await expect(page.getByRole('radio', { name: 'Lyon', exact: true })).toBeVisible();
});

test('around me needs the position, and measures from it', async ({ begin, context }) => {
  const page = await begin('adam', '/search-filter');
  const aroundMe = page.getByTestId('switch-around-me');
  await context.grantPermissions([]);
  await press(page, 'btn-location', 'switch-around-me');
  await expect(page.getByText('Location unavailable')).toBeVisible();
  await expect(aroundMe).not.toBeChecked();

  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 53.4809, longitude: -2.2374 });
  await aroundMe.click();
  await expect(page.getByTestId('detected-location')).toContainText('Manchester (detected)');
  const thumb = page.getByTestId('distance-thumb');
  await expect(thumb).toHaveAttribute('aria-valuenow', '0');
  await touchDrag(thumb, { x: 150 });
  await expect(thumb).toHaveAttribute('aria-valuenow', '2');
  await expectAccessible(page);
  await aroundMe.click();
  await expect(page.getByTestId('btn-apply-location')).toBeDisabled();
  await aroundMe.click();

  const counted = page.waitForResponse(/countOnly/);
  await press(page, 'btn-apply-location');
  await expect(page.getByTestId('chip-distance')).toHaveText(/^(60 km|37 mi) around me$/);
  const { COUNT } = (await (await counted).json()).CONTENT;
  const { query, count } = await browse(page, () => press(page, 'btn-search'));
  expect(query).toMatchObject({ 'search[distance]': '60', 'search[latitude]': '53.4809' });
  expect(count).toBe(COUNT);
});

test('without a pass the advanced filters and the saved searches lead to the offers', async ({
  begin,
}) => {
  const page = await begin('yusuf', '/search-filter');
  await press(page, 'pressable-switch-require-photo', 'modal-close-btn');
  await expect(page.getByTestId('switch-require-photo')).not.toBeChecked();
  await press(page, 'tab-saved-searches');
  await expect(page).toHaveURL(/subscription/);
  await page.goBack();
  await expectAccessible(page);
  await press(page, 'pressable-my-criteria', 'btn-advance-filter-go-payment');
  await expect(page).toHaveURL(/subscription/);
});

test('the age and country filters keep a member from inviting', async ({
  begin,
  faults,
  server: { world },
}) => {
  const [adam, sara] = [memberOf(world, 'adam'), memberOf(world, 'sara')];
  const page = await begin('sara', '/edit-my-desires');
  await press(page, 'switch-age-filter', 'dropdown-age-filter-min');
  await press(page, 'dropdown-age-filter-min-item-35', 'dropdown-age-filter-max');
  await expect(page.getByTestId('dropdown-age-filter-max-item-34')).toHaveCount(0);
  await press(page, 'dropdown-age-filter-max-item-40');
  await expectAccessible(page);
  expect(sara.ageFilter.enable).toBe(false);
  await press(page, 'btn-contact-filters-validate');
  await expect.poll(() => sara.ageFilter).toEqual({ enable: true, age_start: 35, age_end: 40 });

  // One that couldn't be loaded isn't off.
  await page.route(/ageFilter/, (route) => route.abort());
  await page.reload();
  await page.getByTestId('failure-retry').waitFor();
  await expect(page.getByTestId('switch-age-filter')).toHaveCount(0);
  await page.unroute(/ageFilter/);
  await press(page, 'failure-retry');
  await expect(page.getByTestId('switch-age-filter')).toBeChecked();

  faults.allow(/400/);
  const his = await begin('adam', `/profile/${sara.uuid}`);
  async function invite(status: number) {
    await his.reload();
    await his.getByTestId('heart-photo').filter({ visible: true }).first().click();
    const answered = his.waitForResponse(
      (response) => response.request().method() === 'POST' && /invit|contact/.test(response.url()),
    );
    await press(his, 'btn-send-like');
    expect((await answered).status()).toBe(status);
  }
  await invite(400);
  await expect(his.getByText('You cannot invite this member')).toBeVisible();

  await press(page, 'switch-age-filter', 'switch-country-filter');
  await press(page, 'btn-explain-filter-modal-action', 'country-option-DZ');
  await expectAccessible(page);
  await press(page, 'btn-choose-country-validate', 'btn-contact-filters-validate');
  await expect(page.getByTestId('container-country-filter-flags').locator('img')).toHaveCount(1);
  await expect.poll(() => sara.ageFilter.enable).toBe(false);
  await invite(400);

  await press(page, 'btn-contact-filters-reset');
  await expect.poll(() => sara.countryFilter).toEqual({ enable: 0, pays: [] });
  await invite(200);
  expect(world.invitationBetween(adam.uuid, sara.uuid)).toBeDefined();
});

test.describe('in the French brand, on a new device', () => {
  test.use({ brand: 'vindara', showsOffers: true });

  test('three films explain the filters, one at a time, and once', async ({ begin }) => {
    const page = await begin('adam', '/search-filter');
    const tutorial = page.getByTestId('filter-tutorial');
    const playing = () =>
      tutorial
        .locator('video')
        .evaluateAll((films: HTMLVideoElement[]) =>
          films.map((film) => !film.paused && film.currentTime > 0),
        );
    await expect.poll(playing).toEqual([true, false, false]);
    await press(page, 'filter-tutorial-next');
    await expect.poll(playing).toEqual([false, true, false]);
    await touchDrag(tutorial.getByRole('heading'), { x: -180 });
    await expect.poll(playing).toEqual([false, false, true]);
    await tutorial.getByRole('button', { name: 'Fermer' }).click();
    await expect(tutorial).toBeHidden();
    await page.reload();
    await press(page, 'switch-online');
  });
});
