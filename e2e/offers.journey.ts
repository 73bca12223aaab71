/*
 * Follows offers from the paywall, a promo code or a link up to the payment, and compares the
 * price on the page with the charges in the server's books. Flags turned on in the world decide
 * which offers come up, so they are set before the page that should show them is loaded. Routes
 * play a failing network, for one request or until they are removed, and the steps after them
 * check how the member can go on.
 */
import type { RunningServer } from '../local-server/start';
import { expect, test, testAccounts, type Page } from './fixtures';
import { expectAccessible } from './steps';
import { payByCard, restartAfterPayment } from './support/buying';

const yusufOf = ({ world }: RunningServer) => world.memberByLogin(testAccounts.yusuf.login)!;

test('a man compares Plus with Elite; with two offers the paywall looks different', async ({
  begin,
  server,
}) => {
  const page = await begin('yusuf', '/choose-plan-subscription');
  await expect(page.getByText('Starting from 18.33 € / month')).toBeVisible();
  await page.getByTestId('info-boost_profile').click();
  await expect(page.getByText('Elite: 5 × Profile Boost')).toBeVisible();
  await page.getByRole('button', { name: 'Got it' }).click();
  await page.getByTestId('btn-choose-plan').click();
  await expect(page.getByTestId('offer-22')).toBeChecked();
  await page.getByTestId('plan-plus').click();
  // Changing the plan also changes the preselected offer, here from 22 to 12.
  await expect(page.getByTestId('offer-12')).toBeChecked();
  await expect(page.getByTestId('offer-13')).toContainText('89.99 €');
  const heightOf = async (id: string) => (await page.getByTestId(id).boundingBox())?.height;
  expect(await heightOf('offer-11')).toBe(await heightOf('offer-13'));
  // The wait is set up before Back, since the request may leave at once. One without a body gives
  // null, hence the empty text for the pattern.
  const told = page.waitForRequest((request) => /paywall_left/.test(request.postData() ?? ''));
  await page.goBack();
  await told;

  server.world.turn(yusufOf(server).uuid, 'twoOffers', true);
  await page.goto('/subscription');
  await expect(page.getByTestId('youngOfferScreen')).toContainText('7.49/week');
  await expect(page.getByTestId('offer-12')).toBeChecked();
});

test('a woman compares Basic with Premium, after the offers failed to load', async ({
  begin,
  page,
}) => {
  // Set before `begin`, which opens the offers in this same page. Loading keeps failing until the
  // routes are removed, so the retry button is sure to appear.
  await page.route(/offers\/list/, (route) => route.abort());
  await begin('sara', '/subscription');
  await page.getByTestId('failure-retry').waitFor();
  await page.unrouteAll();
  await page.getByTestId('failure-retry').click();
  await expect(page.getByTestId('offer-12')).toBeChecked();

  await page.goto('/choose-plan-subscription');
  await expect(page.getByTestId('choosePlanTitle')).toHaveText("I'm switching to Premium");
  await page.getByTestId('info-advance_search').waitFor();
  await page.getByTestId('btn-choose-plan').click();
  await expect(page.getByTestId('subscriptionUpsellScreen')).toBeVisible();
  await expect(page.getByTestId('plan-elite')).toHaveCount(0);
});

async function enterCode(page: Page, code: string) {
  await page.getByTestId('input-promo-code').fill(code);
  await page.getByTestId('btn-apply-code').click();
}

test('a wrong code is refused, a right one lowers the price, also after Back and Forward', async ({
  begin,
  server,
}) => {
  const page = await begin('yusuf', '/enter-code');
  await enterCode(page, 'anything');
  await expect(page.getByText('This code is not valid.')).toBeVisible();
  await expect(page.getByTestId('btn-apply-code')).toBeDisabled();
  await page.route(/check-code/, (route) => route.abort());
  // Spaces and small letters must not matter: this same text gets through once the network is
  // back.
  await enterCode(page, ' salaam ');
  await expect(page.getByText('An error occurred - please try again').first()).toBeVisible();
  // Has to come before the next route: without a handler it removes all routes set for this
  // pattern.
  await page.unroute(/check-code/);
  // Here a no is written as a text.
  await page.route(/check-code/, async (route) => {
    const response = await route.fetch();
    const reply = await response.json();
    // In JavaScript the text '0' counts as true, so a plain truth test would take this no for a
    // yes. The rest of the server's answer stays as it was.
    Object.assign(reply.details, { confirm: '0', require_payment: '1' });
    await route.fulfill({ response, json: reply });
  });
  await page.getByTestId('btn-apply-code').click();
  await expect(page.getByRole('link', { name: 'Privacy Policy' })).toBeVisible();
  await page.goBack();
  await page.getByTestId('btn-apply-code').waitFor();
  await page.goForward();
  await page.getByTestId('btn-take-offer').click();
  await expect(page.getByTestId('payment-summary')).toContainText('Total: 41.99 €');
  await payByCard(page);
  await restartAfterPayment(page);
  expect(server.world.books.chargesOf(yusufOf(server))).toEqual([41.99]);
});

test('a code that is left behind goes with no later payment', async ({ begin, server }) => {
  yusufOf(server).boostsLeft = 0;
  const page = await begin('yusuf', '/enter-code');
  await enterCode(page, 'SALAAM');
  await page.getByTestId('screen-code-offer').waitFor();
  await page.goBack();
  await expect(page.getByTestId('input-promo-code')).toHaveValue('');
  await page.getByTestId('promo-close').click();
  await page.getByTestId('boost').first().click();
  await page.getByTestId('btn-buy-product').click();
  await page.getByTestId('btn-pay').waitFor();
  // There must be one intent in all by the time the pay button shows, and it doesn't carry the
  // SALAAM entered before.
  expect([...server.world.books.intents.values()]).toMatchObject([{ promoCode: '' }]);
});

test('a free trial saves the card, also when its first preparation failed', async ({
  begin,
  server,
}) => {
  const page = await begin('yusuf', '/enter-code');
  await page.route(/setup-intent/, (route) => route.abort(), { times: 1 });
  await enterCode(page, 'TRIAL7');
  await expect(page.getByText('7 days free. Renew for 29.99 €/month')).toBeVisible();
  await page.getByTestId('btn-take-offer').click();
  await payByCard(page);
  await expect(page.getByText('Payment Successful')).toBeVisible();
  await restartAfterPayment(page);
  expect(yusufOf(server).premium).toBe(true);
  // The pass is already running, while the card has been saved without a charge.
  expect(server.world.books.chargesOf(yusufOf(server))).toEqual([]);
});

test('a gift needs no card, and a failed confirmation says so', async ({ begin, server }) => {
  const page = await begin('yusuf', '/enter-code');
  await enterCode(page, 'GIFT24');
  await page.getByTestId('btn-take-offer').waitFor();
  // Entering the code and taking the offer call the same address. The route is set when the offer
  // is open, or its single failure would hit the check and not the confirmation.
  await page.route(/check-code/, (route) => route.abort(), { times: 1 });
  await page.getByTestId('btn-take-offer').click();
  await expect(page.getByText('An error occurred - please try again')).toBeVisible();
  await expect(page.getByTestId('screen-enter-code')).toHaveCount(0);

  await page.goto('/enter-code');
  await enterCode(page, 'GIFT24');
  await page.getByTestId('btn-take-offer').waitFor();
  // This one counts, and only its answer is lost.
  await page.route(/check-code/, (route) => route.fetch().then(() => route.abort()), { times: 1 });
  // The server has handled the gift although the page gets no answer, so the page has to find that
  // out instead of telling of a failure.
  await page.getByTestId('btn-take-offer').click();
  await expect(page.getByText('Your promo code is activated!')).toBeVisible();
  expect(yusufOf(server).premium).toBe(true);
});

test('the half-price offer comes by itself, takes a no, and holds once', async ({
  begin,
  server,
}) => {
  const yusuf = yusufOf(server);
  server.world.turn(yusuf.uuid, 'promotion', true);
  yusuf.boostsLeft = 1;
  const page = await begin('yusuf');
  await expect(page.getByText('Get 14.99€ for the 1st month, then 29.99€.')).toBeVisible();
  await page.getByTestId('btn-not-now').click();
  await expect(page.getByTestId('screen-sale-promo')).toBeHidden();
  await page.reload();
  // This click would be held up if the sale screen came back after the reload, so it also shows
  // that the no was remembered.
  await page.getByTestId('use-boost-btn').first().click();
  await expect(page.getByText('Your profile is boosted').first()).toBeVisible();

  const link = `/deeplink/${yusuf.uuid}/${yusuf.puk}/offpromo/43`;
  await page.goto(link);
  await page.getByTestId('btn-take-offer').click();
  await payByCard(page);
  await page.getByTestId('btn-restart').waitFor();
  expect(server.world.books.chargesOf(yusuf)).toEqual([14.99]);

  // Without the pass the member can buy again, though the 14.99 has been paid. The offer counts as
  // used, and going on costs the full 29.99.
  yusuf.premium = false;
  await page.goto(link);
  await expect(page.getByText("You've already used this offer")).toBeVisible();
  await page.getByTestId('btn-take-offer').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Pay' }).click();
  await expect(page.getByTestId('btn-pay')).toHaveText('Pay 29.99 €');
  await expectAccessible(page);

  // The clock is taken over before the page loads so that the countdown runs on it; a day then
  // passes in one jump.
  await page.clock.install();
  await page.goto(link);
  await expect(page.getByRole('timer')).toBeVisible();
  await page.clock.fastForward('24:00:00');
  await expect(page.getByText('This offer is not available')).toBeVisible();
  await expect(page.getByTestId('btn-take-offer')).toBeDisabled();
});

test('links lead to two kinds of promotion', async ({ page, server }) => {
  const { uuid, puk } = yusufOf(server);
  // The test doesn't call `begin`: the link, with the member's uuid and puk in it, has to open the
  // offer alone.
  await page.goto(`/deeplink/${uuid}/${puk}/offpromo/40`);
  await expect(page.getByText('This offer is not available')).toBeVisible();
  await page.goto(`/deeplink/${uuid}/${puk}/offpromo/42`);
  await expect(page.getByText('Get the first month at 17.99 € instead of 29.99 €')).toBeVisible();
  await page.getByTestId('btn-not-now').click();
  await page.goto(`/deeplink/${uuid}/${puk}/offpromo/41`);
  await expect(page.getByTestId('offer-41')).toContainText('47.99 €');
  await page.getByTestId('btn-take-offer').click();
  await payByCard(page);
  await page.getByTestId('btn-restart').waitFor();
  // Looking at 40 and 42 must leave nothing in the books.
  expect(server.world.books.chargesOf(yusufOf(server))).toEqual([47.99]);
});
