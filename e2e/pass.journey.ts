/*
 * Walks through the window about a member's pass: pausing, resuming, cancelling, taking the
 * cancellation back, and the survey that comes before them. openPass opens the window from the
 * settings, giveReason starts the survey with one reason, and choose presses a button inside the
 * window. Some answers are lost, refused or delayed on the way, and the page must still end up
 * showing what the server holds. Steps that reload the page go through restartBy, which opens the
 * window again.
 */
import { expect, test, testAccounts, type Page } from './fixtures';

const pass = (page: Page) => page.getByTestId('modal-my-pass');
/**
 * By default a name also matches as part of a longer one, whatever its case, so the exact match
 * keeps short names such as "Continue" from hitting another button.
 */
const choose = (page: Page, name: string) =>
  pass(page).getByRole('button', { name, exact: true }).click();

async function openPass(page: Page) {
  await page.getByTestId('btn-mon-compte-section').click();
  await page.getByTestId('menu-my_pass').click();
}

async function giveReason(page: Page, reason: string) {
  await page.getByTestId('btn-cancel-subscription').click();
  await page.getByTestId(`answer-${reason}`).click();
  await page.getByTestId('btn-survey-continue').click();
}

/** The server does what it is asked, and nobody hears of it. */
const loseAnswer = (page: Page, address: string) =>
  page.route(address, (route) => route.fetch().then(() => route.abort()), { times: 1 });

async function restartBy(page: Page, testID: string) {
  // The wait for the load begins together with the click; begun afterwards, it could miss a quick
  // reload. The reload closes the window, hence the openPass that follows.
  await Promise.all([page.waitForEvent('load'), page.getByTestId(testID).click()]);
  await openPass(page);
}

test('a pass is paused after a look at the terms, and resumed', async ({ begin }) => {
  const page = await begin('adam', '/settings');
  // Nobody waits for the record of an answer, not even for one that never comes.
  await page.route('**/unsubscribe/feedback*', () => {});
  await openPass(page);
  await giveReason(page, 'metHere');
  await page.getByTestId('btn-story-continue').click();
  await page.getByTestId('link-pause-terms').click();
  await page.getByTestId('legal-text').waitFor();
  // Going back must land on the step that was left, since the pause button is pressed next without
  // answering again.
  await page.goBack();

  await page.route(
    '**/subscribe/pause*',
    async (route) => {
      // While the request is still pending she steps back to the reasons and picks one. The
      // refusal that then arrives must be shown, and the survey must go on from where she now is.
      await page.keyboard.press('Escape');
      await page.getByTestId('answer-metHere').click();
      await route.fulfill({ json: { error: true, message: 'Not now' } });
    },
    { times: 1 },
  );
  await page.getByTestId('btn-pause').click();
  await expect(page.getByText('Not now')).toBeVisible();
  await page.getByTestId('btn-survey-continue').click();
  await page.getByTestId('btn-story-continue').click();
  // Set up before the click so that the request can't slip by, and awaited after it.
  const asked = page.waitForRequest(/subscribe\/pause.*from=60days/);
  await loseAnswer(page, '**/subscribe/pause*');
  // Nor does the restart cut the renewal of the session off.
  await page.route(
    '**/gate/resettoken*',
    async (route) => {
      const response = await route.fetch();
      // The server has already renewed the session, but the page doesn't have the answer yet. The
      // button must stay disabled until then, as a reload would lose it.
      await expect(page.getByTestId('btn-close-pause')).toBeDisabled();
      await route.fulfill({ response });
    },
    { times: 1 },
  );
  await page.getByTestId('btn-pause').click();
  await asked;

  await restartBy(page, 'btn-close-pause');
  // The answer to the pause was lost, so this text after a fresh start shows that the server did
  // carry it out.
  await expect(pass(page)).toContainText('Pause duration');
  await restartBy(page, 'btn-resume-subscription');
  await expect(page.getByTestId('btn-cancel-subscription')).toBeEnabled();
  await expect(pass(page)).not.toContainText('Pause duration');
});

test('a pass is cancelled with the typed word, and the cancellation taken back', async ({
  begin,
}) => {
  const page = await begin('adam', '/settings');
  const sent: object[] = [];
  page.on('request', (request) => {
    if (/unsubscribe\/feedback|account\/unsub/.test(request.url()))
      sent.push(Object.fromEntries(new URLSearchParams(request.postData() ?? '')));
  });
  await openPass(page);
  await giveReason(page, 'metElsewhere');
  await choose(page, 'Cancel my subscription');
  await page.getByTestId('btn-survey-confirm').click();
  await expect(page.getByText('This field is empty')).toBeVisible();
  await page.getByTestId('input-survey-text').fill(' The people ');
  await page.getByTestId('btn-survey-confirm').click();
  // The trailing space is deliberate: the typed word must be accepted with it, just as the reason
  // above is sent without its outer spaces.
  await page.getByTestId('input-confirm-unsubscribe').fill('unsubscribe ');
  await loseAnswer(page, '**/account/unsub*');
  await page.getByTestId('btn-confirm-unsubscribe').click();
  await page.getByTestId('btn-pass-home').click();
  // An id that begins with a digit from 1 to 9, so neither an empty one nor 0 passes. The first
  // request gets it, the later two must carry it.
  const feedback_id = expect.stringMatching(/^[1-9]/);
  // Arrays must agree in length here, so exactly three requests went out and the attempt with an
  // empty field sent none.
  expect(sent).toMatchObject([
    { why_unsub: 'I met someone through another platform', confirm: '0' },
    { what_like: 'The people', confirm: '1', feedback_id },
    { nonpwd: 'true', feedback_id },
  ]);

  await page.getByTestId('menu-my_pass').click();
  await page.getByTestId('btn-withdraw-cancellation').click();
  await expect(pass(page)).toBeHidden();
  await page.getByTestId('menu-my_pass').click();
  await expect(page.getByTestId('btn-cancel-subscription')).toBeEnabled();
});

test('a store’s pass ends at a notice; advice and gift lead to the profile', async ({
  begin,
  server: { world },
}) => {
  const adam = world.memberByLogin(testAccounts.adam.login)!;
  // A copy of the number, taken before the gift changes the member. With 2 boosts at the start, 5
  // are expected at the end.
  const { boostsLeft } = adam;
  world.turn(adam.uuid, 'storeSubscription', true);
  const page = await begin('adam', '/settings');
  await openPass(page);
  await giveReason(page, 'break');
  await choose(page, 'No Thanks');
  await expect(page.getByTestId('store-notice')).toContainText('Google');
  await expect(page.getByTestId('btn-cancel-subscription')).toBeHidden();
  await page.getByTestId('pass-back').click();

  await page.getByTestId('menu-my_pass').click();
  await giveReason(page, 'fewInteractions');
  await choose(page, 'Unsubscribe');
  await choose(page, 'Yes, I want to know');
  await page.getByTestId('btn-analysis-continue').click();
  await choose(page, 'Updating my profile');
  await expect(page).toHaveURL('/edit-my-profile');

  await page.goBack();
  await openPass(page);
  await giveReason(page, 'fewInteractions');
  await choose(page, 'Yes, I want to try again');
  await choose(page, 'Continue');
  await expect(page).toHaveURL('/my-account');
  expect(adam.boostsLeft).toBe(boostsLeft + 3);
});
