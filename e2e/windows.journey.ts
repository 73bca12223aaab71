import { memberActions } from '../local-server/lab/actions';
import { expect, test, testAccounts } from './fixtures';
import { addNotch, expectCoversWindow } from './support/notch';

test('a tapped notification closes what lies over its chat, and keeps the words in it', async ({
  begin,
  server: { world },
}) => {
  const page = await begin('adam', '/settings');
  const adam = world.memberByLogin(testAccounts.adam.login)!;
  const words = page.getByPlaceholder('Write a message here');
  const tapNotification = () => memberActions.tapPush.run(world, adam);
  await page.getByTestId('btn-service-client').click();
  await words.fill('The form for reports is hard to find.');
  await page.getByTestId('picker-sc-category').click();
  await expect(page.getByText('A technical problem')).toBeVisible();

  tapNotification();
  await expect(page.getByTestId('screen-Chat')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.goBack();
  await page.getByTestId('btn-service-client').click();
  await expect(words).toHaveValue('The form for reports is hard to find.');
  await page.getByTestId('btn-service-client-cancel').click();
  await page.getByTestId('btn-service-client').click();
  await expect(words).toHaveValue('');

  await page.goto('/edit-my-profile');
  const answer = page.getByTestId('input-answer');
  async function openQuestion() {
    await page.getByTestId('answer-slot').last().getByRole('button').click();
    await page
      .getByTestId(/^question-/)
      .first()
      .click();
  }
  await openQuestion();
  await answer.fill('A walk at dawn');
  tapNotification();
  await expect(page.getByTestId('screen-Chat')).toBeVisible();
  await page.goBack();
  await openQuestion();
  await expect(answer).toHaveValue('A walk at dawn');
});

test("the browser's Back closes a dialog first, and leaves the history as it was", async ({
  begin,
}) => {
  const page = await begin('adam', '/messages');
  const dialog = page.getByRole('dialog');
  const openFilter = () => page.getByTestId('filter-btn').click();

  // On the first page of a visit there is nothing of the app to go back to, but something ahead.
  await page.getByTestId('tab-myaccount').click();
  await expect(page).toHaveURL('/my-account');
  await page.goBack();
  await openFilter();
  await expect(dialog).toBeVisible();
  await page.goBack();
  await expect(dialog).toHaveCount(0);
  await expect(page).toHaveURL('/messages');
  await openFilter();
  await expect(dialog).toBeVisible();
  await page.goForward();
  await expect(dialog).toHaveCount(0);
  await expect(page).toHaveURL('/messages');
  await page.goForward();
  await expect(page).toHaveURL('/my-account');
  await page.goBack();

  await page.getByTestId('tab-myaccount').click();
  await page.getByTestId('btn-settings').click();
  await page.getByTestId('btn-logout').click();
  await expect(dialog).toBeVisible();
  await page.goBack();
  await expect(dialog).toHaveCount(0);
  await expect(page).toHaveURL('/settings');
  await page.goBack();
  await expect(page).toHaveURL('/my-account');
  await page.goForward();
  await expect(page).toHaveURL('/settings');
});

test('Back returns from another site to a tab that began with the app', async ({
  begin,
  context,
  faults,
}) => {
  faults.allow(/wouldn't open \/messages/);
  const elsewhere = 'https://elsewhere.example/';
  await context.route(elsewhere, (route) => route.fulfill({ body: 'Salam' }));
  const page = await begin('adam', '/messages');
  const [tab] = await Promise.all([
    context.waitForEvent('page'),
    page.evaluate(() => void window.open('/messages')),
  ]);
  // A press, without which browsers skip entries of the history.
  await tab.getByTestId('tab-messages').click();
  await tab.goBack();
  await tab.goto(elsewhere);
  await tab.goBack();
  await tab.getByTestId('filter-btn').click();
  await expect(tab.getByRole('dialog')).toBeVisible();
});

test('a dialog lies over the window that opened it while it still fades in', async ({ begin }) => {
  const page = await begin('adam', '/settings');
  await page.getByTestId('btn-mon-compte-section').click();
  await page.getByTestId('btn-delete-my-account-settings').click();
  await page.getByTestId('btn-delete-my-account').click();
  const dialog = page.getByRole('dialog', { name: 'Delete', exact: true });
  await dialog.evaluate((layer) =>
    layer.getAnimations().forEach((fade) => {
      fade.pause();
      fade.currentTime = 100;
    }),
  );
  await expect(dialog).not.toHaveCSS('opacity', '1');
  await dialog.getByTestId('btn-confirm-delete').click({ trial: true, timeout: 2000 });
});

test('nothing opens by itself while a photo is picked and looked at', async ({ begin }) => {
  const page = await begin('adam', '/my-account');
  await page.getByTestId('btn-camera-profile').click();
  async function pickAndHear(title: string) {
    await page.getByTestId('photo-tile-5').click();
    const [chooser] = await Promise.all([
      page.waitForEvent('filechooser'),
      page.getByTestId('option-1').click(),
    ]);
    await expect(page.getByRole('dialog')).toHaveCount(0);
    const message = { trackingId: title, title, body: 'Salam', buttons: [] };
    await page.request.post('/lab/say', { data: { service: 'engagement', message } });
    return chooser;
  }
  const chooser = await pickAndHear('A word from us');
  await chooser.setFiles('e2e/photos/astronaut.png');
  await page.getByTestId('keep-photo').click();
  const news = page.getByRole('alertdialog', { name: 'A word from us' });
  await expect(news).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(news).toBeHidden();

  // As where the browser has opened nothing: whoever goes on in the app is back in it.
  await pickAndHear('One more word');
  await page.mouse.click(5, 5);
  await expect(page.getByRole('alertdialog', { name: 'One more word' })).toBeVisible();
});

test.describe('on a phone with a notch and a gesture bar', () => {
  test.use({ showsOffers: true });

  test('what covers the screen covers all of it', async ({ begin, page, server: { world } }) => {
    const [layla, adam] = (['layla', 'adam'] as const).map((who) =>
      world.memberByLogin(testAccounts[who].login)!,
    );
    await addNotch(page);
    await begin('layla', '/search');
    await expectCoversWindow(page.getByTestId('modal-reactionTour'));
    await page.getByTestId('tour-reaction-close-btn').click();

    await page.goto(`/profile/${adam.uuid}`);
    await page.getByTestId('heart-photo').filter({ visible: true }).first().click();
    await expectCoversWindow(page.getByTestId('modal-sendInvitation'));

    world.turn(layla.uuid, 'forceDownloadOtherApp', true);
    await page.reload();
    await expectCoversWindow(page.getByTestId('modal-forceSelvane'));
  });
});
