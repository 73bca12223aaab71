import type { World } from '../local-server/world/world';
import { expect, testAccounts, type Page } from './fixtures';
import { expectAccessible } from './steps';
import { FILM_LENGTH, testWithCamera as test, writeFilm } from './support/film';
import { showFace, shown } from './support/sign-up';

const memberOf = (world: World, account: keyof typeof testAccounts) =>
  world.memberByLogin(testAccounts[account].login)!;

const like = (page: Page) =>
  page.getByTestId('heart-photo').filter({ visible: true }).first().click();

test('the face check waits for a camera, for a blink and for the server’s word', async ({
  begin,
  context,
  film,
  server: { world },
}) => {
  test.slow();
  await writeFilm(film, { blinks: false });
  const layla = Object.assign(memberOf(world, 'layla'), { faceVerified: false });
  const page = await begin('layla', `/profile/${memberOf(world, 'adam').uuid}`);
  const uploads: string[] = [];
  page.on(
    'request',
    (request) =>
      request.url().includes('face-verify') &&
      request.method() === 'POST' &&
      uploads.push(request.url()),
  );

  // What isn't granted is refused.
  await context.grantPermissions(['geolocation']);
  await like(page);
  await expect(page.getByTestId('screen-liveness')).toBeVisible();
  await expectAccessible(page);
  await shown(page, 'continue-button').click();
  await expect(page.getByText("Your camera isn't allowed at the moment.")).toBeVisible();
  await expectAccessible(page);
  await page.getByTestId('open-setting-button').click();
  await expect(page.getByText('Allow access in your browser')).toBeVisible();
  await context.grantPermissions(['camera']);
  await page.getByTestId('open-setting-button').click();

  await showFace(page);
  const played = () =>
    page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime);
  const armedAt = await played();
  await expect.poll(played).toBeGreaterThan(armedAt + 3 * FILM_LENGTH);
  await expect(page.getByRole('button', { name: 'Blink now' })).toBeVisible();
  await expectAccessible(page);
  expect(uploads).toEqual([]);

  await shown(page, 'icon-back').click();
  await writeFilm(film, { blinks: true });
  world.refusesFaces = true;
  await shown(page, 'continue-button').click();
  await showFace(page);
  await expect(
    page.getByRole('heading', { name: 'Your profile could not be verified' }),
  ).toBeVisible();
  await expectAccessible(page);
  expect(layla.faceVerified).toBe(false);

  world.refusesFaces = false;
  await shown(page, 'continue-button').click();
  // Without an answer there is no verdict.
  await page.route('**/face-verify*', (route) => route.abort(), { times: 1 });
  await showFace(page);
  await expect(page.getByText('The connection failed')).toBeVisible();
  await showFace(page);
  await expect(page.getByText('Your profile is verified')).toBeVisible();
  expect(layla.faceVerified).toBe(true);
  expect(uploads).toHaveLength(3);
  await shown(page, 'continue-button').click();
  await like(page);
  await expect(page.getByTestId('input-invitation-message')).toBeVisible();
});

test('a member verifies a number: not another one’s, and only with the right code', async ({
  begin,
  server: { world },
}) => {
  const [layla, adam] = [memberOf(world, 'layla'), memberOf(world, 'adam')];
  [layla.phone, adam.phone] = ['', '+447400111222'];
  world.turn(layla.uuid, 'mustVerifyPhone', true);
  const page = await begin('layla', `/profile/${adam.uuid}`);
  async function sendTo(number: string) {
    await page.getByTestId('input-phone').fill(number);
    await page.getByTestId('btn-send-code').click();
  }
  const enter = (code: string) => page.getByTestId('code-1').fill(code);

  await like(page);
  await expect(page.getByTestId('btn-verify-phone')).toBeVisible();
  await expectAccessible(page);
  await page.getByTestId('btn-verify-phone').click();
  await expect(page.getByTestId('phone-verification')).toContainText('+44');
  await sendTo('612');
  await expect(page.getByText('This number is incorrect')).toBeVisible();
  await expectAccessible(page);

  const country = page.getByTestId('country-code');
  await page.getByTestId('input-phone').fill('+33 6 12 34 56 78');
  await expect(country).toContainText('+33');
  await expect(page.getByTestId('input-phone')).toHaveValue('06 12 34 56 78');
  await sendTo('+44 7400 111222');
  await expect(page.getByText('(+44) 7400 111222')).toBeVisible();
  await page.route(/verify\/check/, (route) => route.abort(), { times: 1 });
  await enter('1234');
  await expect(page.getByText('The connection failed')).toBeVisible();
  await enter('1234');
  await expect(page.getByText(adam.email)).toBeVisible();
  await expectAccessible(page);
  await page.getByTestId('btn-other-number').click();

  await sendTo('07400 123456');
  await enter('9999');
  await expect(page.getByText('This code is incorrect')).toBeVisible();
  await expectAccessible(page);
  expect(layla.phone).toBe('');
  await expect(page.getByTestId('code-1')).toBeFocused();
  await page.keyboard.type('1234');
  await expect(page.getByText('Your account is verified')).toBeVisible();
  expect(layla.phone).toBe('+447400123456');
  await page.getByTestId('btn-phone-verified').click();
  await like(page);
  await expect(page.getByTestId('input-invitation-message')).toBeVisible();
});
