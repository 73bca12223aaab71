/*
 * Sends messages through the contact form in a browser and then reads on the lab page what reached
 * the server. A visitor comes by the help button or straight to the form's own address; a member
 * comes from inside the app and adds a picture. Failures are staged by emptying the server's
 * captcha tokens or by cutting off a single request, so the next attempt gets through and shows
 * whether the form kept what was typed.
 */
import { expect, test, type Page } from './fixtures';
import { expectAccessible } from './steps';
import { expectSilentPhoto, takeCameraPhoto } from './support/camera-photo';

const CONFIRMED = 'We answer you soon';

const captchaOf = (page: Page) =>
  page.getByTestId('captcha-turnstile').frameLocator('iframe').getByText('Captcha');

/**
 * The click waits until the captcha's frame shows its text; a press before that could go out
 * without a token.
 */
async function send(page: Page) {
  await captchaOf(page).waitFor();
  await page.getByTestId('btn-service-client-submit').click();
}

/** Pictures get ready only once the function that it gives is called. */
async function holdPictures(page: Page) {
  // Functions can't leave the browser, so the object stays there and the test holds a handle to
  // it. Loading another page would make the handle useless.
  const held = await page.evaluateHandle(() => {
    const { toBlob } = HTMLCanvasElement.prototype;
    const finish: (() => void)[] = [];
    // An arrow function would lose the canvas that toBlob was called on, and the held call needs
    // it.
    HTMLCanvasElement.prototype.toBlob = function (...args) {
      finish.push(() => toBlob.apply(this, args));
    };
    return { toBlob, finish };
  });
  return () =>
    held.evaluate(({ toBlob, finish }) => {
      HTMLCanvasElement.prototype.toBlob = toBlob;
      finish.forEach((go) => go());
    });
}

/**
 * This leaves the current page, so whatever stands in the form is gone: call it last.
 */
async function readTickets(page: Page) {
  await page.goto('/lab');
  return page.locator('#tickets');
}

test('a visitor writes from the help button; a failed send loses nothing', async ({
  page,
  server,
}) => {
  await page.goto('/forgot-password');
  await page.getByTestId('help-button').click();
  await expectAccessible(page);
  // Listening starts before the click, as the new tab could otherwise open unnoticed.
  const helpCentre = page.context().waitForEvent('page');
  await page.getByText('Need help?').click();
  await expect((await helpCentre).getByRole('heading')).toHaveText('Help centre');

  await page.getByTestId('help-button').click();
  await page.getByText('Ask a question').click();
  await page.getByTestId('field-contact-name').fill('Agent 007');
  await send(page);
  await expect(page.getByText('Write your name with letters')).toBeVisible();
  await expect(page.getByTestId('field-contact-name')).toHaveAttribute('aria-invalid', 'true');
  await expectAccessible(page);

  await page.getByTestId('field-contact-name').fill('Ayşe O’Brien');
  await page.getByTestId('field-contact-email').fill('ayse@example.com');
  await page.getByTestId('field-contact-message').fill('I am locked out.');
  // The token has run out.
  server.world.services.captchaTokens.clear();
  await send(page);
  await expect(page.getByText('An error occurred')).toBeVisible();
  await expect(page.getByTestId('field-contact-message')).toHaveValue('I am locked out.');

  // Nothing is filled in again: the fields must have outlived the failure.
  await send(page);
  await expect(page.getByText(CONFIRMED)).toBeVisible();
  await expect(page.getByTestId('screen-contact')).toBeHidden();
  await expect(page.getByTestId('btn-send-code')).toBeVisible();
  const tickets = await readTickets(page);
  // The topic was never chosen here, yet the ticket has one. The s flag lets the pattern run
  // across line breaks.
  await expect(tickets).toContainText(/Ayşe O’Brien.*My account.*I am locked out\./s);
  await expect(tickets).not.toContainText('picture');
});

test('the contact page has an address of its own, and waits for its topics', async ({ page }) => {
  await page.route('**/tickets/categories*', (route) => route.abort(), { times: 1 });
  await page.goto('/contact');
  await page.getByTestId('failure-retry').click();
  await expect(page.getByTestId('picker-sc-category')).toHaveText('My account');
  await page.getByTestId('btn-service-client-cancel').click();
  await expect(page.getByTestId('login-button')).toBeVisible();
});

test('a member writes with a picture, and tries again after the network failed', async ({
  begin,
  server,
}) => {
  const page = await begin('sara', '/discovery');
  // Where an old version can go no further, help is still at hand.
  await page.evaluate(() => localStorage.setItem('forceUpdate', '99.0.0'));
  await page.reload();
  async function write(message: string) {
    await page.getByTestId('help-button').click();
    await page.getByText('Ask a question').click();
    await page.getByPlaceholder('Write a message here').fill(message);
  }
  async function chooseTopic() {
    await page.getByTestId('picker-sc-category').click();
    await page.getByText('A technical problem').click();
  }

  await write('The form for reports is hard to find.');
  await send(page);
  await expect(page.getByText('Choose a topic before')).toBeVisible();
  await chooseTopic();
  const attach = async (photo: Awaited<ReturnType<typeof takeCameraPhoto>>) => {
    const chooser = page.waitForEvent('filechooser');
    await page.getByTestId('btn-add-screenshot').click();
    await (await chooser).setFiles(photo);
  };
  const photo = await takeCameraPhoto();
  // Name and type stay those of a real photo, so just the content can give the damage away.
  await attach({ ...photo, buffer: Buffer.from('damaged') });
  await expect(page.getByText("This photo can't be used")).toBeVisible();
  const finishPictures = await holdPictures(page);
  await attach(photo);
  await expect(page.getByTestId('btn-add-screenshot')).toHaveText('Loading');
  await expectAccessible(page);

  // The pattern wants the address to end after "tickets" or go on with "?", so /tickets/categories
  // still gets through.
  await page.route(/\/tickets(\?|$)/, (route) => route.abort(), { times: 1 });
  // Pressed while the picture is still held back, so that sending and preparing it overlap.
  await send(page);
  await finishPictures();
  await expect(page.getByText('Screenshot added')).toBeVisible();
  await expect(page.getByText('The connection failed')).toBeVisible();
  await send(page);
  await expect(page.getByText(CONFIRMED)).toBeVisible();
  await expect(page.getByTestId('service-client-form')).toBeHidden();

  // The server may confirm without a word.
  await write('Found it.');
  await chooseTopic();
  // Answered here in the server's place, so "Found it." never becomes a ticket.
  await page.route(/\/tickets(\?|$)/, (route) => route.fulfill({ json: {} }), { times: 1 });
  await send(page);
  await expect(page.getByTestId('service-client-form')).toBeHidden();
  // Four digits mean at least 1000 bytes, so an empty picture would not pass.
  await expect(await readTickets(page)).toContainText(
    /"member": \d+.*A technical problem.*hard to find.*xmppConnected.*IMG_2041\.jpg, \d{4,} bytes/s,
  );
  await expectSilentPhoto(server);
});
