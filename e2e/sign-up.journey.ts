import type { Route } from '@playwright/test';

import { expect, test, testAccounts, type Page } from './fixtures';
import { expectAccessible, mouseDrag, tapTwice } from './steps';
import { payByCard, restartAfterPayment } from './support/buying';
import {
  addPhoto,
  answer,
  answerFirstSteps,
  chooseFile,
  confirmBirthday,
  createAccount,
  finish,
  giveSideAndName,
  goOn,
  newestMember,
  PHOTOS,
  searchCity,
  shown,
  signUp,
  stepOf,
} from './support/sign-up';

const BIO =
  'I teach history, walk a lot and cook for my friends. I hope for a calm and joyful home.';

async function look(page: Page, step: string) {
  await expect(stepOf(page, step)).toBeVisible();
  await expectAccessible(page);
}

/** Gives the next such request, which waits until it is told to go on. */
const hold = (page: Page, url: RegExp) =>
  new Promise<Route>((resolve) => void page.route(url, resolve, { times: 1 }));

/** A quick second tap mustn't answer the next step. */
const skip = (page: Page, step: string) => tapTwice(stepOf(page, step).getByTestId('skip-button'));

for (const [brand, entity, timezoneId] of [
  ['selvane', 1, 'Pacific/Honolulu'],
  ['selvane', 2, 'Pacific/Auckland'],
  ['vindara', 1, 'Pacific/Auckland'],
  ['vindara', 2, 'Pacific/Honolulu'],
] as const) {
  test.describe(`${brand}, ${timezoneId}`, () => {
    test.use({ brand, timezoneId });
    const isMan = entity === 1;

    test(`a ${isMan ? 'man' : 'woman'} signs up, and another member sees the answers`, async ({
      page,
      server,
      begin,
    }) => {
      test.slow();
      await giveSideAndName(page, entity, 'Nour');
      await page.getByTestId('wheel-year').press('ArrowUp');
      await page.getByTestId('wheel-month').press('ArrowUp');
      await confirmBirthday(page);
      for (const [typed, code] of [
        ['Pakistan', 'PK'],
        ['Mali', 'ML'],
      ]) {
        await page.getByTestId('search-origin').fill(typed);
        await shown(page, `checklist-item-${code}`).click();
      }
      await goOn(page, 'OriginForm');
      await searchCity(page, 'France', 'Lyon');
      await createAccount(page, /newcomer/, isMan ? 'google' : 'facebook');

      await addPhoto(page, 'add-photo', PHOTOS.astronaut);
      await goOn(page, 'UploadPhotos');
      await page.getByTestId('welcome-complete-profile').click();
      await answer(page, 'Wedding', 1);
      await answer(page, 'MaritalForm', 4);
      await answer(page, 'EnfantsForm', isMan ? 0 : 2);
      if (!isMan) await answer(page, 'ChildrenAge', 1);
      await answer(page, 'FeelPartnerHasChildren');
      await answer(page, 'HasChildWithPartner', 1);
      await stepOf(page, 'TallForm').getByRole('slider').press('ArrowUp');
      await goOn(page, 'TallForm');
      await answer(page, 'DegreeForm', 3);
      await answer(page, 'ConvertReligionForm', 0);
      if (brand === 'selvane') await answer(page, 'SectForm', 1);
      await answer(page, 'ReligiousPracticeForm', 6, 1, 4);
      await answer(page, 'PartnerPracticeSalatForm', 3);
      await answer(page, 'PilgrimageForm');
      if (isMan) await answer(page, 'FamilyEconomicForm', 1);
      else {
        await answer(page, 'FirstDateFantasyForm', 1);
        await answer(page, 'VeilForm', 1);
      }
      await answer(page, 'FamilyNonMarriageForm', 2);
      await page.getByTestId('input-summary').fill(BIO);
      await goOn(page, 'Summary');
      await finish(page);

      const member = newestMember(server);
      expect(member).toMatchObject({
        name: 'Nour',
        entity,
        birthdate: '1991-02-01',
        city: { name: 'Lyon' },
      });
      expect(member.photos).toHaveLength(1);
      const saved = Object.entries({ ...member.me, partnerSalat: member.you.practiceSalat });
      expect(
        Object.fromEntries(saved.map(([field, value]) => [field, String(value)])),
      ).toMatchObject({
        weddingProject: '1',
        marital: '4',
        hasChild: isMan ? '0' : '2',
        feel_partner_has_children: '99',
        has_child_with_partner: '1',
        degree: '3',
        convertReligion: '0',
        religious_practice: '1,4',
        partnerSalat: '3',
        pilgrimage: '99',
        think_family_non_marriage: '2',
        ...(isMan
          ? { think_family_economics: '1' }
          : { children_age: '1', first_dating_fantasy: '1', veil: '1' }),
      });

      // The first `begin` takes this page, which is the newcomer's no more.
      await begin(isMan ? 'sara' : 'adam', `/profile/${member.uuid}`);
      for (const text of ['Nour', 'Lyon', 'Pakistan', 'Mali', '1m61', /divorc/i])
        await expect(page.getByTestId('screen-profile')).toContainText(text);
    });
  });
}

test('back and forth keeps the answers, and what is refused gets a word', async ({
  page,
  server,
  context,
}) => {
  test.slow();
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 45.7485, longitude: 4.8467 });
  await giveSideAndName(page, 2, 'Nour!');
  await expect(page.getByText('only contain the letters a to z')).toBeVisible();
  await look(page, 'AddFirstnameSpecial');
  const name = page.getByTestId('input-username');
  const check = hold(page, /username/);
  await name.fill('Noor');
  await name.press('Enter');
  const held = await check;
  // Only the name that was asked about may pass.
  await name.fill('Nour');
  await name.press('Enter');
  await held.continue();
  await goOn(page, 'AddFirstnameSpecial');
  await look(page, 'BirthdayForm');
  await mouseDrag(page.getByTestId('wheel-year'), { y: -120 });
  await expect(page.getByTestId('wheel-year')).not.toHaveAttribute('aria-valuenow', '1990');
  await page.getByTestId('wheel-day').click({ position: { x: 20, y: 180 } });
  await expect(page.getByTestId('wheel-day')).toHaveAttribute('aria-valuenow', '3');
  await page.getByTestId('wheel-month').hover();
  await page.mouse.wheel(0, 100);
  await expect(page.getByTestId('wheel-month')).toHaveAttribute('aria-valuetext', 'February');

  await page.goBack();
  await expect(page.getByTestId('input-username')).toHaveValue('Nour');
  await shown(page, 'icon-back').click();
  await look(page, 'EntityForm');
  await expect(page.getByTestId('select-item-2')).toBeChecked();
  await goOn(page, 'EntityForm');
  await goOn(page, 'AddFirstnameSpecial');
  await expect(page.getByTestId('wheel-day')).toHaveAttribute('aria-valuenow', '3');
  await goOn(page, 'BirthdayForm');
  await expect(page.getByText(/You are \d\d years old/)).toBeVisible();
  await expectAccessible(page);
  await page.getByTestId('confirm-button').click();
  await stepOf(page, 'OriginForm').getByRole('checkbox').first().click();
  await look(page, 'OriginForm');
  await goOn(page, 'OriginForm');
  await shown(page, 'continue-button').click();
  await expect(page.getByTestId('search-city')).toHaveValue('Lyon');
  await look(page, 'CityForm');
  await goOn(page, 'CityForm');
  await look(page, 'GoogleApplePage');
  await page.getByTestId('login-google').click();
  const complaint = page.getByText('please accept the terms of use');
  await expect(complaint).toBeVisible();
  await createAccount(page);

  await expect(stepOf(page, 'AddPhoto')).toBeVisible();
  // Long before its own time is over.
  await expect(complaint).toBeHidden({ timeout: 2500 });
  await look(page, 'AddPhoto');
  await page.goBack();
  await expect(page).toHaveURL(/add-photo/);
  await addPhoto(page, 'add-photo', PHOTOS.astronaut);
  await goOn(page, 'UploadPhotos');
  await look(page, 'WelcomeScreen');
  await page.getByTestId('welcome-complete-profile').click();
  await look(page, 'Wedding');
  await answer(page, 'Wedding', 2);
  await expect(stepOf(page, 'MaritalForm')).toBeVisible();
  await page.route(
    '**/profile/*',
    (route) => route.fulfill({ status: 400, json: { errors: [{ message: 'Not just now' }] } }),
    { times: 1 },
  );
  await answer(page, 'MaritalForm', 1);
  await expect(page.getByText('Not just now')).toBeVisible();
  await shown(page, 'checklist-item-3').click();
  const save = hold(page, /profile/);
  await goOn(page, 'MaritalForm');
  const saving = await save;
  // What was chosen since then has to be saved, too.
  await shown(page, 'checklist-item-1').click();
  await saving.continue();
  await goOn(page, 'MaritalForm');
  await expect(stepOf(page, 'FeelPartnerHasChildren')).toBeVisible();
  // As a phone's back key.
  await page.keyboard.press('Escape');
  await expect(shown(page, 'checklist-item-1')).toBeChecked();
  await goOn(page, 'MaritalForm');
  await answer(page, 'FeelPartnerHasChildren');
  await answer(page, 'HasChildWithPartner');
  await look(page, 'TallForm');
  await skip(page, 'TallForm');
  await answer(page, 'DegreeForm');
  await look(page, 'ConvertReligionForm');
  await answer(page, 'ConvertReligionForm', 1);
  await answer(page, 'SectForm');
  await look(page, 'ReligiousPracticeForm');
  await answer(page, 'ReligiousPracticeForm', 1, 8);
  await page.getByTestId('input-summary').fill('Too short');
  await page.getByTestId('input-summary').blur();
  await expect(shown(page, 'continue-button')).toBeDisabled();
  await look(page, 'Summary');
  await page.getByTestId('input-summary').clear();
  await skip(page, 'Summary');
  await look(page, 'SuccessSummary');
  await finish(page);
  expect(newestMember(server).me).not.toHaveProperty('tall');
});

test('on a phone held flat nothing lies on a button, and a list has its room', async ({ page }) => {
  await page.setViewportSize({ width: 844, height: 390 });
  await page.goto('/');
  await page.getByTestId('login-button').click();
  await giveSideAndName(page, 1, 'Nour');
  await confirmBirthday(page);
  await page.getByTestId('search-origin').fill('pak');
  await expect(shown(page, 'checklist-item-BD')).toHaveCount(0);
  const found = shown(page, 'checklist-item-PK');
  await expect(found).toBeInViewport({ ratio: 0.8 });
  await found.click();
  await goOn(page, 'OriginForm');
  await page.getByTestId('do-not-activate-button').click();
  await expect(stepOf(page, 'CountryForm')).toBeVisible();
});

test('an identity that has an account already leads into that account', async ({
  page,
  server,
}) => {
  const before = server.world.members.size;
  await answerFirstSteps(page, 2, 'Nour');
  await createAccount(page, testAccounts.sara.login);
  await expect(page.getByTestId('screen-discovery')).toBeAttached();
  expect(server.world.members.size).toBe(before);
});

test('a list that failed to come is asked for again', async ({ page, context }) => {
  const LISTS = /geonames\/origins|atlas\/(countries|location|FR)/;
  const cut = () => page.route(LISTS, (route) => route.abort());
  async function retry() {
    await shown(page, 'failure-retry').waitFor();
    await page.unroute(LISTS);
    await shown(page, 'failure-retry').click();
  }
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 45.7485, longitude: 4.8467 });
  await cut();
  await giveSideAndName(page, 1, 'Idris');
  await confirmBirthday(page);
  await retry();
  await stepOf(page, 'OriginForm').getByRole('checkbox').first().click();
  await goOn(page, 'OriginForm');

  await cut();
  await shown(page, 'continue-button').click();
  await retry();
  await expect(page.getByTestId('search-city')).toHaveValue('Lyon');

  // Whoever is somewhere else than the device says names the country.
  await page.getByTestId('search-city').fill('Paris');
  await cut();
  await page.getByTestId('choose-country').click();
  await retry();
  const country = stepOf(page, 'CountryForm');
  const chooseFrance = async () => {
    await page.getByTestId('country-search').fill('France');
    await country.getByText('France', { exact: true }).click();
  };
  await chooseFrance();
  await page.getByTestId('country-search').fill('Germ');
  await expect(country.getByTestId('continue-button')).toBeDisabled();
  await chooseFrance();
  await cut();
  await goOn(page, 'CountryForm');
  await retry();
  await expect(page.getByRole('radio', { name: 'Paris', exact: true })).toBeVisible();
  await shown(page, 'search-city').fill('Atlantis');
  await expect(stepOf(page, 'CityForm')).toContainText('No results found');
});

test('Back waits for an account that is being made; a session that ends leads back to the start', async ({
  page,
  server,
}) => {
  await answerFirstSteps(page, 1, 'Idris');
  const held = hold(page, /v4\/signup/);
  await createAccount(page);
  const request = await held;
  await page.goBack();
  await expect(page).toHaveURL(/google-apple-page/);
  await request.continue();
  await addPhoto(page, 'add-photo', PHOTOS.astronaut);
  server.world.sessions.closeAll(newestMember(server).uuid);
  await goOn(page, 'UploadPhotos');
  await expect(page.getByText('Your session has expired')).toBeVisible();
  await expect(page.getByTestId('login-button')).toBeVisible();
});

test('an account whose making had no answer goes on to its photos all the same', async ({
  page,
  server,
}) => {
  await answerFirstSteps(page, 2, 'Nour');
  await page.route(/v4\/signup/, (route) => route.fetch().then(() => route.abort()), { times: 1 });
  await createAccount(page);
  await expect(page.getByText('The connection failed')).toBeVisible();
  const [popup] = await Promise.all([
    page.waitForEvent('popup'),
    page.getByTestId('login-google').click(),
  ]);
  const newcomer = popup.getByRole('button', { name: /newcomer/ });
  await newcomer.waitFor();
  // By the second time the provider knows who it is.
  const { email, uuid } = newestMember(server);
  for (const identity of server.world.identities.values())
    if (identity.email === (await newcomer.textContent())) identity.email = email;
  await newcomer.dispatchEvent('click').catch(() => {});
  await expect(stepOf(page, 'AddPhoto')).toBeVisible();
  const noted = await page.evaluate(() => localStorage.register_success_free_invitation);
  expect(JSON.parse(noted)).toMatchObject({ uuid, entity: 2 });
});

test('whoever keeps everything private, and pays at the end without an answer, has a pass', async ({
  page,
  server,
}) => {
  test.slow();
  const CARD_SERVICE = /\/v1\/payment_intents\//;
  const payWithCode = async () => {
    await page.getByTestId('promo-code-button').click();
    await page.getByTestId('input-promo-code').fill('SALAAM');
    await page.getByTestId('btn-apply-code').click();
    await page.getByTestId('btn-take-offer').click();
    await page.route(CARD_SERVICE, (route) => route.fetch().then(() => route.abort()));
    await payByCard(page);
    await expect(page.getByText('Your payment is being verified')).toBeVisible();
    await expect(page.getByTestId('screen-card-payment')).toHaveCount(0);
    await page.unroute(CARD_SERVICE);
    await shown(page, 'promo-close').click();
  };
  const member = await signUp(page, server, { entity: 1, atTheEnd: payWithCode });
  const noted = await page.evaluate(() => localStorage.register_success_free_invitation);
  expect(JSON.parse(noted)).toMatchObject({ uuid: member.uuid, entity: 1 });
  await restartAfterPayment(page);
  expect(member.premium).toBe(true);
  expect(server.world.books.chargesOf(member)).toEqual([41.99]);
});

test('a page that is loaded anew begins the sign-up again, unless the connection is refused', async ({
  page,
  server,
}) => {
  // A check that hangs holds nobody up for long.
  await page.route(/checkvpn/, () => {}, { times: 1 });
  await page.goto('/google-apple-page');
  await shown(page, 'select-item-1').click();
  await goOn(page, 'EntityForm');
  await expect(stepOf(page, 'AddFirstnameSpecial')).toBeVisible({ timeout: 30_000 });
  await page.goto('/google-apple-page');
  await expect(stepOf(page, 'EntityForm')).toBeVisible();
  server.world.refusesVpn = true;
  await page.reload();
  await expect(page).toHaveURL(/vpn/i);
});

test('the confidential mode hides faces and nothing else; no mishap loses a photo', async ({
  page,
  server,
}) => {
  test.slow();
  await answerFirstSteps(page, 2, 'Nour');
  await createAccount(page);
  await page.getByTestId('see-rules').click();
  await expect(page.getByText('No sunglasses')).toBeVisible();
  await expectAccessible(page);
  await shown(page, 'continue-button').click();
  await page.getByTestId('add-photo').click();
  await page.getByTestId('cancel').click();
  await look(page, 'BlurPhotoDescription');
  await addPhoto(page, 'upload-photo', PHOTOS.astronaut);
  await page.getByTestId('switch-confidential').click();
  await addPhoto(page, 'photo-tile-4', PHOTOS.rocket);
  await addPhoto(page, 'photo-tile-4', PHOTOS.cameraman);

  const tile = (slot: number) => page.getByTestId(`photo-tile-${slot}`);
  await expect(page.getByTestId('photo-veil')).toHaveCount(0);
  await expect(tile(1).getByTestId('face-mosaic')).toHaveCount(0);
  // Where the faces are, as shares of the photos' sides.
  for (const [slot, x, y] of [
    [0, 0.44, 0.23],
    [2, 0.46, 0.3],
  ]) {
    const [frame, mosaic] = [
      (await tile(slot).boundingBox())!,
      (await tile(slot).getByTestId('face-mosaic').boundingBox())!,
    ];
    expect(Math.abs((mosaic.x + mosaic.width / 2 - frame.x) / frame.width - x)).toBeLessThan(0.06);
    expect(Math.abs((mosaic.y + mosaic.height / 2 - frame.y) / frame.height - y)).toBeLessThan(
      0.06,
    );
    expect(mosaic.width / frame.width).toBeLessThan(0.4);
  }
  await look(page, 'UploadPhotos');

  // What isn't granted is refused, but a file field needs no permission for the camera.
  await page.context().grantPermissions(['geolocation']);
  await tile(3).click();
  const noPicture = {
    name: 'me.jpg',
    mimeType: 'image/jpeg',
    buffer: Buffer.from('No picture'),
  };
  await chooseFile(page, noPicture, { withCamera: true });
  await expect(page.getByText("This photo can't be used. Choose another one.")).toBeVisible();
  await page.route(
    /photos\/upload/,
    (route) => route.fulfill({ status: 400, json: { errors: [{ message: 'Not just now' }] } }),
    { times: 1 },
  );
  await goOn(page, 'UploadPhotos');
  await expect(page.getByText('Not just now')).toBeVisible();
  await expect(page.getByTestId('face-mosaic')).toHaveCount(2);

  await tile(1).click();
  await page.getByText('Set as main photo').click();
  await tile(2).click();
  await page.getByText('Delete the photo').click();
  await goOn(page, 'UploadPhotos');
  await expect(stepOf(page, 'WelcomeScreen')).toBeVisible();
  expect(newestMember(server)).toMatchObject({
    photoPrivate: true,
    photos: [{ size: { width: 640 } }, { size: { width: 512 } }],
  });
});
