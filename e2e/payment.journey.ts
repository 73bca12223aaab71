/*
 * Buys passes and boosts by card, often with the bank's approval in a frame, and compares what the
 * page says with what the server's books hold. A test mostly opens an offer, fills in the card,
 * pays, and then compares the complete list of charges, so a second charge shows as an extra
 * amount. In between, routes cut the line, hold answers back or forge them at the steps of a
 * payment, and tabs are reloaded, left or opened twice. Playwright asks the route added last
 * first, so the order in which routes are laid matters.
 */
import type { Request, Route } from '@playwright/test';

import type { RunningServer } from '../local-server/start';
import { citiesOf } from '../local-server/world/places';
import { expect, test, testAccounts, type Page } from './fixtures';
import { buyPass, expectAccessible, signIn } from './steps';
import { fillCard, payByCard, restartAfterPayment, TEST_CARDS } from './support/buying';
import { hangUp, talk } from './support/calls';
import { memberOf } from './support/chatting';

const yusufOf = ({ world }: RunningServer) => world.memberByLogin(testAccounts.yusuf.login)!;
const chargesOf = (server: RunningServer) => server.world.books.chargesOf(yusufOf(server));
const statusesOf = ({ world }: RunningServer) =>
  [...world.books.intents.values()].map(({ status }) => status);

/** The price of the offer that is chosen at first: Elite, three months. */
const PRICE = 79.99;
/**
 * The requests that carry the card's number. One test loses their answers, another leaves them out
 * when it looks for traces of the number.
 */
const CARD_SERVICE = /\/v1\/payment_intents\//;

async function openCard(page: Page) {
  // The offers must have loaded before the purchase button is pressed, as it acts on the one
  // chosen at first.
  await page.getByTestId('offer-22').waitFor();
  await page.getByTestId('btn-purchase').click();
}

/**
 * Gives the stored text, or null when there is no entry. The tests accept either "true" or "1" as
 * a pass.
 */
const storedPass = (page: Page) => page.evaluate(() => localStorage.getItem('premium'));

test('Yusuf compares, pays once however often he presses, and has his pass', async ({
  page,
  server,
}) => {
  // Both listeners start before the sign-in, so the search for traces at the end covers the whole
  // visit.
  const requests: Request[] = [];
  const logged: string[] = [];
  page.on('request', (request) => requests.push(request));
  page.on('console', (message) => logged.push(message.text()));
  await signIn(page, 'yusuf');
  await page.goto('/choose-plan-subscription');
  await page.getByTestId('btn-choose-plan').click();
  await page.getByTestId('plan-plus').click();
  await page.getByTestId('offer-13').click();
  // Two quick presses must create one intent, which the list of steps below confirms.
  await page.getByTestId('btn-purchase').dblclick();
  await expect(page.getByTestId('payment-summary')).toContainText("50% off, that's 89.99 €");
  await expect(page.getByTestId('payment-summary')).toContainText('6 months');
  await expect(page.getByTestId('btn-cheque')).toHaveCount(0);

  await page.getByTestId('btn-pay').click();
  await expect(page.getByTestId('card-number')).toHaveAttribute('aria-invalid', 'true');
  // The last digit breaks the check sum: the eight pairs of the valid number add up to 80, these
  // to 79. The card is turned down without a further step of the payment, as the list below has
  // each step once.
  await payByCard(page, '4242 4242 4242 4241');
  await expect(page.getByText('Check your card details')).toBeVisible();
  await expectAccessible(page);
  await fillCard(page);
  // Both clicks happen within one task of the browser, so the page can't draw a disabled button in
  // between. The guard against paying twice can't rest on the button's look alone.
  await page.getByTestId('btn-pay').evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await expect(page.getByText('Welcome to the subscribers!')).toBeVisible();
  await expect(page.getByTestId('btn-restart')).toHaveText('Get started!');
  await page.keyboard.press('Escape');
  await restartAfterPayment(page);

  expect(await storedPass(page)).toMatch(/true|1/);
  expect(yusufOf(server)).toMatchObject({ premium: true, elite: false });
  expect(chargesOf(server)).toEqual([89.99]);
  // Takes the step out of each address and drops the others: an address with payment/update gives
  // "payment/update", one that ends in /confirm gives "/confirm", and no match gives an empty
  // list, which flatMap removes. Names that begin with "can" are passed over. The list is sorted,
  // so it proves how often a step was taken, not in which order.
  const steps = requests.flatMap(
    (one) => /payment\/(?!can)[\w-]+|\/confirm$/.exec(one.url())?.[0] ?? [],
  );
  expect(steps.sort()).toEqual([
    '/confirm',
    'payment/confirm-card',
    'payment/create-intent',
    'payment/update',
  ]);

  // The card's number may go to the card service and nowhere else: not to other addresses, the
  // console or the browser's storage. The pattern finds two groups of it joined or with one
  // character between them.
  const elsewhere = requests.filter((request) => !CARD_SERVICE.test(request.url()));
  const kept = await page.evaluate(() => [{ ...localStorage }, { ...sessionStorage }]);
  const traces = [kept, logged, elsewhere.map((request) => [request.url(), request.postData()])];
  expect(JSON.stringify(traces)).not.toMatch(/4242.?4242/);
});

test('two cards are declined, the bank is left and refuses, and then agrees', async ({
  begin,
  server,
}) => {
  const page = await begin('yusuf', '/subscription');
  const bank = page.frameLocator('[data-testid=web-site]');
  await openCard(page);
  const errors = [{ message: 'insufficient_funds' }];
  // This refusal comes from the announcement of the payment, the later ones from the card itself.
  // The page must put both into the same words.
  await page.route(/payment\/update/, (route) => route.fulfill({ json: { errors } }), { times: 1 });
  await payByCard(page);
  await expect(page.getByText('There are insufficient funds')).toBeVisible();
  await payByCard(page, TEST_CARDS.declined);
  await expect(page.getByText('Your card was declined.')).toBeVisible();
  await payByCard(page, TEST_CARDS.insufficientFunds);
  await expect(page.getByText('There are insufficient funds')).toBeVisible();

  await payByCard(page, TEST_CARDS.asksTheBank);
  // From the bank's last button the browser's own bars come first.
  await bank.getByRole('button', { name: 'Refuse' }).press('Tab');
  await page.keyboard.press('Tab');
  await expect(page.getByRole('dialog').locator(':focus')).toBeVisible();
  await page.getByTestId('bank-close').click();
  await expect(page.getByText("The payment didn't go through")).toBeVisible();
  // Pressed without filling in the card again: the form must have kept it after the bank was
  // closed.
  await page.getByTestId('btn-pay').click();
  await bank.getByRole('button', { name: 'Refuse' }).click();
  await expect(page.getByText('Your bank did not approve')).toBeVisible();
  expect(yusufOf(server).premium).toBe(false);

  await payByCard(page, TEST_CARDS.asksTheBank);
  await bank.getByRole('button', { name: 'Accept' }).click();
  await restartAfterPayment(page);
  // Five intents in the end: the four that failed are canceled, so nothing stays open that could
  // be charged later, and the last one is paid.
  expect(statusesOf(server)).toEqual([...Array(4).fill('canceled'), 'succeeded']);
  expect(chargesOf(server)).toEqual([PRICE]);
});

test('whoever lives in Malmö pays in kronor, from the offer to the bank', async ({
  begin,
  server,
}) => {
  // Set before the page opens, so that the offers are already loaded with his currency.
  yusufOf(server).city = citiesOf('SE').find(({ name }) => name === 'Malmö')!;
  const page = await begin('yusuf', '/subscription');
  await expect(page.getByTestId('offer-22')).toContainText('799.90 kr');
  await openCard(page);
  await expect(page.getByTestId('payment-summary')).toContainText('799.90 kr');
  await payByCard(page, TEST_CARDS.asksTheBank);
  const bank = page.frameLocator('[data-testid=web-site]');
  // The same amount in two spellings: the bank writes a comma where the app writes a point.
  await expect(bank.getByText('pay 799,90 kr')).toBeVisible();
  await bank.getByRole('button', { name: 'Accept' }).click();
  await restartAfterPayment(page);
  expect(chargesOf(server)).toEqual([799.9]);
});

/** From the first request that matches, or from its answer, until the function given is called. */
async function cutLine(page: Page, at: RegExp, lost: 'request' | 'answer') {
  // Shared by all calls of the handler. Until the first match, requests fall through to the routes
  // laid earlier; from then on, whatever goes to these addresses fails.
  let isCut = false;
  await page.route(/\/v[1-4]\//, async (route: Route) => {
    if (!isCut && !at.test(route.request().url())) return route.fallback();
    // True at most once, for the request that cuts the line, and then the server does the work
    // though the page hears nothing. With "request" it is false from the start. isCut is set
    // before the fetch is awaited, so requests made meanwhile fail as well.
    const getsThrough = !isCut && lost === 'answer';
    isCut = true;
    if (getsThrough) await route.fetch();
    return route.abort();
  });
  // Waits for handlers that are still running, and removes the page's other routes too, not just
  // this one.
  return () => page.unrouteAll({ behavior: 'wait' });
}

// Two kinds of loss at two steps make four tests.
for (const lost of ['request', 'answer'] as const)
  for (const [step, at] of Object.entries({
    announcement: /payment\/update/,
    confirmation: /\/confirm$/,
  }))
    test(`the line is cut at the ${lost} of the ${step}`, async ({ begin, server }) => {
      const page = await begin('yusuf', '/subscription');
      await openCard(page);
      await fillCard(page);
      const mend = await cutLine(page, at, lost);
      await page.getByTestId('btn-pay').click();
      await expect(page.getByText('The connection failed').first()).toBeVisible();
      if (step === 'confirmation') {
        // It may have been charged: no number of tries gives the intent up.
        const retry = page.waitForRequest(/payment\/update/);
        await page.getByTestId('btn-pay').click();
        await retry;
        // Enabled again means that the second try has also failed, and that the form is still open
        // for another.
        await expect(page.getByTestId('btn-pay')).toBeEnabled();
      }
      await mend();
      // A payment that was not announced can't have been charged, so the card screen closes and
      // the purchase starts anew. After a lost confirmation the form stays, because the intent may
      // be paid.
      if (step === 'announcement') {
        await expect(page.getByTestId('screen-card-payment')).toHaveCount(0);
        await openCard(page);
      }
      await payByCard(page);
      await expect(page.getByTestId('btn-restart')).toBeVisible();
      // Holds in all four cases. When only the answer to the confirmation was lost, the money had
      // already been taken, so paying again must find the charge and not add one.
      expect(chargesOf(server)).toEqual([PRICE]);
      expect(yusufOf(server).premium).toBe(true);
    });

test('without an intent the card screen closes; a failed renewal is made up for', async ({
  page,
  server,
}) => {
  await signIn(page, 'yusuf');
  await page.goto('/subscription');
  let mend = await cutLine(page, /create-intent/, 'answer');
  await openCard(page);
  await expect(page.getByText('The connection failed')).toBeVisible();
  await mend();
  await openCard(page);
  await fillCard(page);
  // The route laid next is asked before this one, and for a single request. So the renewal before
  // the charge gets through, and the following one finds the line cut.
  mend = await cutLine(page, /resettoken/, 'request');
  // The one before the charge.
  await page.route(/resettoken/, (route) => route.continue(), { times: 1 });
  await page.getByTestId('btn-pay').click();
  await page.getByTestId('btn-restart').waitFor();
  await mend();
  await restartAfterPayment(page);
  // The renewal after the payment failed, so the pass must reach the browser by way of the
  // restart.
  await expect.poll(() => storedPass(page)).toMatch(/true|1/);
  expect(chargesOf(server)).toEqual([PRICE]);
});

for (const [who, what] of [
  ['yusuf', 'first pass'],
  ['adam', 'change of pass'],
] as const)
  test(`a ${what} whose payment lost its answer isn't paid a second time`, async ({
    begin,
    server,
  }) => {
    const page = await begin(who, '/subscription');
    // Without a limit on its uses, this also loses the answers to later questions about the
    // intent. The page can't find out that the charge went through.
    await page.route(CARD_SERVICE, (route) => route.fetch().then(() => route.abort()));
    await openCard(page);
    await payByCard(page);
    await expect(page.getByText('Your payment is being verified')).toBeVisible();
    await expect(page.getByTestId('screen-card-payment')).toHaveCount(0);
    // The server has the money while the page still speaks of verifying.
    expect(statusesOf(server)).toEqual(['succeeded']);

    await page.unrouteAll({ behavior: 'wait' });
    // Another offer than before. Pressing purchase must lead to the finished payment and not to a
    // new card form, and the charge stays that of the first offer.
    await page.getByTestId('offer-23').click();
    await page.getByTestId('btn-purchase').click();
    await restartAfterPayment(page);
    const member = server.world.memberByLogin(testAccounts[who].login)!;
    expect(server.world.books.chargesOf(member)).toEqual([PRICE]);
  });

test('a reload in the middle: nothing before the charge, the pass after it', async ({
  page,
  server,
}) => {
  await signIn(page, 'yusuf');
  await page.goto('/subscription');
  await openCard(page);
  await payByCard(page, TEST_CARDS.asksTheBank);
  await page.getByTestId('bank-close').waitFor();
  await page.reload();
  await page.getByTestId('tab-discovery').waitFor();
  // The bank was asked but hadn't agreed when the page was reloaded, so nothing may have been
  // charged.
  expect(chargesOf(server)).toEqual([]);

  await page.goto('/subscription');
  // The request reaches the server, but the route is neither fulfilled nor aborted, so the page
  // goes on waiting for its answer.
  await page.route(/intents\/.*\/confirm$/, (route) => void route.fetch());
  await openCard(page);
  await payByCard(page);
  // The reload must come after the charge, or the test would repeat the case above.
  await expect.poll(() => chargesOf(server)).toEqual([PRICE]);
  await page.reload();
  await expect.poll(() => storedPass(page)).toMatch(/true|1/);
  expect(chargesOf(server)).toEqual([PRICE]);
});

test('whoever paid in another tab is told so, and not charged again', async ({ begin, server }) => {
  const page = await begin('yusuf', '/subscription');
  // Tabs of one context share their session and storage, as in a single browser.
  const [other, undecided] = [await page.context().newPage(), await page.context().newPage()];
  for (const tab of [other, undecided]) await tab.goto('/subscription');
  // Its offers must be loaded before the other tab pays, so that it still offers a purchase
  // afterwards.
  await undecided.getByTestId('offer-22').waitFor();
  for (const tab of [page, other]) {
    await openCard(tab);
    await fillCard(tab);
  }
  await other.getByTestId('btn-pay').click();
  await other.getByTestId('btn-restart').waitFor();
  await page.getByTestId('btn-pay').click();
  const told = (tab: Page) => tab.getByText('You already have an active subscription');
  await expect(told(page)).toBeVisible();
  // Done twice to show that the refusal isn't a one-time notice. Waiting for the old notice to go
  // first ensures that the one seen next is new.
  for (let press = 1; press <= 2; press++) {
    await expect(told(undecided)).toHaveCount(0);
    await undecided.getByTestId('btn-purchase').click();
    await expect(told(undecided)).toBeVisible();
  }
  for (const tab of [undecided, page])
    await expect(tab.getByTestId('screen-card-payment')).toHaveCount(0);
  expect(chargesOf(server)).toEqual([PRICE]);
});

test('boosts are bought from their sheet, which first failed to load', async ({
  begin,
  server,
}) => {
  yusufOf(server).boostsLeft = 0;
  const page = await begin('yusuf');
  // Only the first load fails, so the retry gets through.
  await page.route(/appstore\/products/, (route) => route.abort(), { times: 1 });
  await page.getByTestId('boost').first().click();
  await page.getByTestId('failure-retry').click();
  await expect(page.getByTestId('pack-boost_profile_10')).toBeChecked();
  // 19.99 divided by 5 is 3.998, which is shown as 4.00.
  await expect(page.getByTestId('pack-boost_profile_5')).toContainText('19.99 € (4.00 € each)');
  await page.getByTestId('pack-boost_profile_5').click();
  await page.getByTestId('btn-buy-product').click();
  await expect(page.getByTestId('btn-pay')).toHaveText('Pay 19.99 €');
  await payByCard(page, TEST_CARDS.asksTheBank);
  await page.frameLocator('[data-testid=web-site]').getByRole('button', { name: 'Accept' }).click();
  await expect(page.getByText('Payment Successful')).toBeVisible();
  // The bank's own pages are no steps of the way back.
  await expect(page).toHaveURL(/discovery$/);
  await expect(page.getByTestId('use-boost-btn').first()).toBeVisible();
  expect(yusufOf(server)).toMatchObject({ boostsLeft: 5, premium: false });
  expect(chargesOf(server)).toEqual([19.99]);
});

test('boosts that the bank approves late leave the form of a pass as it is', async ({
  begin,
  server,
}) => {
  yusufOf(server).boostsLeft = 0;
  const page = await begin('yusuf');
  await page.getByTestId('boost').first().click();
  await page.getByTestId('btn-buy-product').click();
  await payByCard(page, TEST_CARDS.asksTheBank);
  await page.getByTestId('bank-close').click();
  await expect(page.getByText("The payment didn't go through")).toBeVisible();
  await page.goto('/subscription');
  await openCard(page);
  await fillCard(page);
  // The first intent in the books is that of the boosts, made before the one for the pass.
  const [boosts] = server.world.books.intents.values();
  // The approval arrives while the form of the pass is open and filled in. It must be announced
  // without closing that form, as the pass is paid from it right after.
  server.world.books.settle(boosts);
  await page.getByTestId('btn-pay').click();
  await expect(page.getByText('Payment Successful: 29.99 €')).toBeVisible();
  await page.getByTestId('btn-restart').waitFor();
  expect(chargesOf(server)).toEqual([29.99, PRICE]);
});

test('boosts whose answer is late are charged once, and again only on purpose', async ({
  begin,
  server,
}) => {
  const yusuf = yusufOf(server);
  yusuf.boostsLeft = 0;
  const page = await begin('yusuf');
  const told = page.getByText('Payment Successful: 19.99 €');

  async function choosePack(count: 5 | 10) {
    await page.getByTestId('boost').first().click();
    await page.getByTestId(`pack-boost_profile_${count}`).click();
    await page.getByTestId('btn-buy-product').click();
  }

  // Answers that the server has given but the page hasn't received. The charge is already made
  // when one lands here, and calling it lets the page know.
  const answers: (() => Promise<void>)[] = [];
  await page.route(/\/confirm$/, async (route) => {
    const response = await route.fetch();
    answers.push(() => route.fulfill({ response }));
  });

  async function leavePayment() {
    await choosePack(5);
    await payByCard(page);
    // Exactly one, so the list must be empty when this starts; the pop between the two rounds sees
    // to that.
    await expect.poll(() => answers.length).toBe(1);
    // Nobody buys more of what they still have.
    yusuf.boostsLeft = 0;
    await page.goBack();
  }

  await leavePayment();
  // The same pack is paid for again while the first answer is still out. It must count as the same
  // purchase, so one charge of 19.99 is expected.
  await choosePack(5);
  await payByCard(page);
  await answers.pop()!();
  await expect(told).toBeVisible();
  await expect(page.getByTestId('screen-card-payment')).toHaveCount(0);
  expect(chargesOf(server)).toEqual([19.99]);

  // The earlier notice has to vanish first, or it could be taken for that of the second round.
  await expect(told).toHaveCount(0);
  await leavePayment();
  // A different pack is a purchase of its own. The late answer for the first one is announced, but
  // this form stays and can be paid, which adds 29.99.
  await choosePack(10);
  await fillCard(page);
  await answers.pop()!();
  await expect(told).toBeVisible();
  await page.getByTestId('btn-pay').click();
  // The books are asked instead of the page, because the answer to this last confirmation is held
  // back as well.
  await expect.poll(() => chargesOf(server)).toEqual([19.99, 19.99, 29.99]);
});

test('boosts that are paid for behind a call leave no form to pay again', async ({
  begin,
  server: { chat, world },
}) => {
  const [adam, layla] = [memberOf(world, 'adam'), memberOf(world, 'layla')];
  for (const invitation of world.invitations) invitation.newFor = undefined;
  // The request to call counts as granted already, so Layla can ring without asking first.
  Object.assign(world.threadBetween(adam.uuid, layla.uuid)!.call, {
    status: 'accepted',
    by: adam.uuid,
  });
  adam.boostsLeft = 0;
  const page = await begin('adam');
  const caller = await begin('layla', `/chat/${adam.uuid}`);
  // The call needs both of them connected to the chat.
  await expect.poll(() => chat.reaches(adam.uuid) && chat.reaches(layla.uuid)).toBe(true);
  const answers: (() => Promise<void>)[] = [];
  await page.route(/\/confirm$/, async (route) => {
    const response = await route.fetch();
    answers.push(() => route.fulfill({ response }));
  });
  await page.getByTestId('boost').first().click();
  await page.getByTestId('btn-buy-product').click();
  await payByCard(page);
  // The payment has reached the server before the call begins, and its answer waits until they are
  // talking.
  await expect.poll(() => answers.length).toBe(1);
  await talk(caller, page);
  await answers.pop()!();
  await expect(page.getByText('Payment Successful')).toBeVisible();
  await hangUp(caller, page);
  // The card form lay behind the call when the answer came. Once the call is over it must be gone,
  // or the same boosts could be paid for again.
  await expect(page.getByTestId('screen-card-payment')).toHaveCount(0);
});

test.describe('on Vindara', () => {
  test.use({ brand: 'vindara' });

  test('Sara is offered the cheque, and takes the card', async ({ begin, server }) => {
    const page = await begin('sara', '/subscription');
    const { uuid, puk } = server.world.memberByLogin(testAccounts.sara.login)!;
    await page.getByTestId('offer-12').waitFor();
    await page.getByTestId('btn-purchase').click();
    // The wait starts before the click, so the new tab can't open unnoticed.
    const opened = page.context().waitForEvent('page');
    await page.getByTestId('btn-cheque').click();
    await expect(await opened).toHaveURL(`/deeplink/${uuid}/${puk}/check-payment`);
    // The tab with the cheque has come to the front, so the first page is fetched back before it
    // is used.
    await page.bringToFront();
    // Looked for within the card screen, as other screens may have a back button of their own.
    // buyPass then starts again from the offers.
    await page.getByTestId('screen-card-payment').getByTestId('back').click();
    await buyPass(page);
    expect(server.world.member(uuid)?.premium).toBe(true);
    await page.getByTestId('tab-myaccount').click();
    await expect(page.getByTestId('tier-badge')).toBeVisible();
    await expect(page.getByTestId('btn-subscribe')).toHaveCount(0);
  });
});
