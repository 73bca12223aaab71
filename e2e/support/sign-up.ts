import { expect, type FileChooser, type Page } from '@playwright/test';

import type { RunningServer } from '../../local-server/start';

export const PHOTOS = {
  astronaut: 'e2e/photos/astronaut.png',
  cameraman: 'e2e/photos/camera.png',
  rocket: 'e2e/photos/rocket.jpg',
};

/** The steps before this one stay in the page, hidden. */
export const shown = (page: Page, testID: string) =>
  page.getByTestId(testID).filter({ visible: true });

export const stepOf = (page: Page, name: string) => shown(page, `step-${name}`);

export async function goOn(page: Page, from: string) {
  await stepOf(page, from).getByTestId('continue-button').click();
}

export async function giveSideAndName(page: Page, entity: 1 | 2, name: string) {
  await page.goto('/');
  await page.getByTestId('register-button').click();
  await page.getByTestId(`select-item-${entity}`).click();
  await goOn(page, 'EntityForm');
  await page.getByTestId('input-username').fill(name);
  await goOn(page, 'AddFirstnameSpecial');
}

export async function confirmBirthday(page: Page) {
  await goOn(page, 'BirthdayForm');
  await page.getByTestId('confirm-button').click();
}

export async function searchCity(page: Page, country: string, city: string) {
  await page.getByTestId('do-not-activate-button').click();
  await page.getByTestId('country-search').fill(country);
  await stepOf(page, 'CountryForm').getByText(country, { exact: true }).click();
  await goOn(page, 'CountryForm');
  await page.getByTestId('search-city').fill(city);
  await page.getByRole('radio', { name: city, exact: true }).click();
  await goOn(page, 'CityForm');
}

/** All that comes before the account, as quickly as can be. */
export async function answerFirstSteps(page: Page, entity: 1 | 2, name: string) {
  await giveSideAndName(page, entity, name);
  await confirmBirthday(page);
  await stepOf(page, 'OriginForm').getByRole('checkbox').first().click();
  await goOn(page, 'OriginForm');
  await searchCity(page, 'France', 'Lyon');
}

export async function createAccount(
  page: Page,
  identity: string | RegExp = /newcomer/,
  provider = 'google',
) {
  await page.getByTestId('checkbox-policy').click();
  await page.getByTestId('checkbox-use').click();
  const [popup] = await Promise.all([
    page.waitForEvent('popup'),
    page.getByTestId(`login-${provider}`).click(),
  ]);
  // The page closes under the click.
  await popup
    .getByRole('button', { name: identity })
    .dispatchEvent('click')
    .catch(() => {});
}

type File = Parameters<FileChooser['setFiles']>[0];

/** From the open sheet. */
export async function chooseFile(page: Page, file: File, { withCamera = false } = {}) {
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    shown(page, withCamera ? 'option-0' : 'option-1').click(),
  ]);
  await chooser.setFiles(file);
}

export async function addPhoto(page: Page, button: string, file: string) {
  await shown(page, button).click();
  await chooseFile(page, file);
  await goOn(page, 'PreviewPhoto');
  await expect(stepOf(page, 'UploadPhotos')).toBeVisible();
}

/** Without answers the question is kept private. */
export async function answer(page: Page, name: string, ...ids: number[]) {
  const step = stepOf(page, name);
  for (const id of ids)
    await step.getByTestId(new RegExp(`^(checklist|select)-item-${id}$`)).click();
  await step.getByTestId(ids.length ? 'continue-button' : 'skip-button').click();
}

export async function showFace(page: Page) {
  await expect(page.getByText(/Face detected|Visage détecté/)).toBeVisible();
  await page.getByRole('button', { name: /^(Verify|Vérifier)$/ }).click();
}

async function passFaceCheck(page: Page) {
  const button = shown(page, 'screen-liveness').getByTestId('continue-button');
  await button.click();
  await showFace(page);
  await page.getByText(/Your profile is verified|Votre profil est vérifié/).waitFor();
  await button.click();
}

interface Ending {
  /** Needs a camera's film that blinks. */
  showsFace?: boolean;
  /** On the last screen, before the tabs. */
  atTheEnd?: () => Promise<void>;
}

/** From the commitments to the tabs. */
export async function finish(page: Page, { showsFace, atTheEnd }: Ending = {}) {
  await goOn(page, 'SuccessSummary');
  if (showsFace) await passFaceCheck(page);
  else await page.getByTestId('screen-liveness').getByTestId('icon-back').click();
  await atTheEnd?.();
  await goOn(page, 'CongratulationPromo');
  await expect(page.getByTestId('tab-myaccount')).toBeAttached();
}

export const newestMember = ({ world }: RunningServer) => [...world.members.values()].at(-1)!;

interface Stranger extends Ending {
  entity?: 1 | 2;
  name?: string;
}

/**
 * A stranger from Lyon becomes a member by the shortest way, with one photo, and ends on the tabs.
 * Without `showsFace` they can neither invite nor write yet. Gives the server's record of that member.
 */
export async function signUp(
  page: Page,
  server: RunningServer,
  { entity = 2, name = 'Nour', ...ending }: Stranger = {},
) {
  await answerFirstSteps(page, entity, name);
  await createAccount(page);
  await addPhoto(page, 'add-photo', PHOTOS.astronaut);
  const member = newestMember(server);
  await goOn(page, 'UploadPhotos');
  await page.getByTestId('welcome-complete-profile').click();
  for (const step of [
    'Wedding',
    'MaritalForm',
    'FeelPartnerHasChildren',
    'HasChildWithPartner',
    'TallForm',
    'DegreeForm',
  ])
    await answer(page, step);
  await answer(page, 'ConvertReligionForm', 0);
  // Only one brand asks this.
  await stepOf(page, 'SectForm').or(stepOf(page, 'ReligiousPracticeForm')).waitFor();
  if (await stepOf(page, 'SectForm').isVisible()) await answer(page, 'SectForm');
  await answer(page, 'ReligiousPracticeForm', 8);
  await answer(page, 'Summary');
  await finish(page, ending);
  return member;
}
