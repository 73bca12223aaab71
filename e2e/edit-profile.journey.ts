/*
 * Edits profiles and search criteria in the browser and compares what the page shows with the
 * member object that the local server works on. A test first sets that object to a known state,
 * then opens the page; the steps inside a test build on each other and can't be reordered. Changes
 * to the profile travel as PUT requests to v4/profile, and the later tests hold, refuse or lose
 * requests to see what the page keeps, what it takes back and where it reports the trouble.
 */
import type { Route } from '@playwright/test';

import type { RunningServer, TestAccount } from '../local-server/start';
import { expect, test, testAccounts, type Page } from './fixtures';
import { expectAccessible, mouseDrag, openLogin, submitLogin, touchDrag } from './steps';

/**
 * Gives the server's own object, not a snapshot: what a test writes to it is what the page will
 * load, and saved values turn up in it.
 */
const memberOf = ({ world }: RunningServer, account: TestAccount) =>
  world.memberByLogin(testAccounts[account].login)!;

/**
 * Waiting for the dialog to go keeps the next click from landing on it. A closed dialog doesn't
 * prove that the server has the value, which is why several callers poll for it afterwards.
 */
async function save(page: Page) {
  await page.getByTestId('continue-button').click();
  await expect(page.getByRole('dialog')).toBeHidden();
}

async function choose(page: Page, row: string, ...options: string[]) {
  await page.getByTestId(row).click();
  for (const option of options) await page.getByTestId(option).click();
  await save(page);
}

/** While suggestions are looked for, the button is off: a press that began before would be lost. */
async function typeProfession(page: Page, text: string) {
  // The wait is set up before the text goes in, since a quick response would otherwise be missed.
  const suggestions = page.waitForResponse(/professions\?/);
  await page.getByTestId('input-profession').fill(text);
  await suggestions;
}

/**
 * Climbs two levels from the heading to the block that also holds the percentage, so a change in
 * the nesting of the page breaks it.
 */
const completionOf = (page: Page, group: string) =>
  page.getByRole('heading', { name: group }).locator('../..').getByTestId('profile-completion-pct');

const NOT_TODAY = { status: 400, json: { errors: [{ message: 'Not today' }] } };

/**
 * At 75 characters it is above the 60 that the error for a short biography names.
 */
const BIO = 'I bake on Sundays, walk a lot, and would like a home with many books in it.';

test('a member fills in her profile, and a visitor reads it', async ({ begin, server }) => {
  const sara = memberOf(server, 'sara');
  // The percentages below count from this state: with so little filled in "About me" stands at
  // 30%, and one more answer makes it 40%.
  Object.assign(sara, { summary: '', profileAnswers: [], me: { marital: [1] } });
  const page = await begin('sara', '/edit-my-profile');
  const id = (name: string) => page.getByTestId(name);

  await test.step('an answer brings further questions, and completion rises', async () => {
    await expect(completionOf(page, 'About me')).toContainText('30%');
    await expectAccessible(page);
    await choose(page, 'field-smoke', 'checklist-item-0');
    await expect(completionOf(page, 'About me')).toContainText('40%');
    // The question about children depends on the marital status. It is missing for the status set
    // above and comes once another one is chosen.
    await expect(id('field-hasChild')).toBeHidden();
    await choose(page, 'field-marital', 'checklist-item-4');
    await id('field-hasChild').click();
    // Skipping is an answer too: the row then shows it in words.
    await id('skip-button').click();
    await expect(id('field-hasChild')).toContainText('Prefer not to say');
  });

  await test.step('the height follows a finger and the keys', async () => {
    const handle = page.getByRole('slider');
    // Opens the dialog anew, so an earlier one must be closed before the next call. The result is
    // the value that the slider tells assistive technology.
    async function drag(way: { x?: number; y?: number }) {
      await id('field-height').click();
      await touchDrag(handle, way);
      return Number(await handle.getAttribute('aria-valuenow'));
    }
    // On a wide, low screen the slider is pulled sideways; on a tall one it is pulled upwards,
    // which is a negative y.
    await page.setViewportSize({ width: 844, height: 390 });
    const onFlatPhone = await drag({ x: 30 });
    expect(onFlatPhone).toBeGreaterThan(165);
    expect(onFlatPhone).toBeLessThan(175);
    // Leaves without saving, so the second drag doesn't start from the first one's result.
    await page.keyboard.press('Escape');
    await page.setViewportSize({ width: 390, height: 844 });
    const dragged = await drag({ y: -60 });
    expect(dragged).toBeGreaterThan(165);
    await handle.press('ArrowUp');
    await expectAccessible(page);
    await save(page);
    // The arrow key adds one to where the finger left off: a drag that ends at 180 must be stored
    // as 181.
    await expect.poll(() => sara.me.tall).toEqual({ actual: dragged + 1 });
  });

  await test.step('an origin is searched for; going back drops a change', async () => {
    await id('field-origin').click();
    await page.getByRole('textbox').fill('turk');
    await id('checklist-item-TR').click();
    await expectAccessible(page);
    await save(page);
    await id('field-origin').click();
    await page.getByRole('button', { name: /^Remove/ }).click();
    // With its one origin removed the choice is empty, and an empty choice can't be confirmed
    // here.
    await expect(id('continue-button')).toBeDisabled();
    await page.keyboard.press('Escape');
    await expect(id('field-origin')).toContainText(/T[uü]rk/);
  });

  await test.step('a biography must be long enough, and goes without its outer blanks', async () => {
    await id('field-summary').getByRole('button').click();
    await id('input-biography').fill('Too short');
    await id('btn-save-bio').click();
    await expect(id('error-bio')).toContainText('60');
    // Two blanks in front and a line break behind; the exact comparison below fails if either is
    // stored.
    await id('input-biography').fill(`  ${BIO}\n`);
    await id('btn-save-bio').click();
    await expect.poll(() => sara.summary).toBe(BIO);
  });

  await test.step('a question is answered, and replaced by another', async () => {
    // The locator looks for the first slot again at each use, so it still fits after the answer in
    // it has changed.
    const slot = id('answer-slot').first();
    await slot.getByRole('button').click();
    await id('question-2').click();
    // 81 characters are too many, and the button goes off without a press.
    await id('input-answer').fill('x'.repeat(81));
    await expect(id('continue-button')).toBeDisabled();
    await id('input-answer').fill(' Tajine ');
    await save(page);
    await expect(slot).toContainText('Tajine');
    // On another device meanwhile.
    sara.profileAnswers.push({ questionId: 1, content: 'Early mornings' });
    await slot.getByRole('button').click();
    await page.getByRole('button', { name: 'Choose another question' }).click();
    await id('question-3').click();
    await id('input-answer').fill('My nephews');
    await save(page);
    // Question 3 takes the place of question 2, and the answer from the other device stays behind
    // it. A page that sent back its own list, which lacks that answer, would have wiped it out.
    expect(sara.profileAnswers).toEqual([
      { questionId: 3, content: 'My nephews' },
      { questionId: 1, content: 'Early mornings' },
    ]);
  });

  await test.step('a profession that nobody had yet', async () => {
    await id('field-profession').click();
    // Two letters leave the button on; the refusal comes with the press.
    await typeProfession(page, 'Xy');
    await id('continue-button').click();
    await expect(id('error-profession')).toContainText('50');
    await typeProfession(page, 'Glass blower');
    await save(page);
    // Compares the name alone, so the stored profession may carry further fields.
    await expect.poll(() => sara.me.profession).toMatchObject({ name: 'Glass blower' });
  });

  await test.step('a city by its name, then by the position', async () => {
    await id('field-location').click();
    // Turning down the use of the position opens the way by hand: first the country, then the
    // city.
    await id('do-not-activate-button').click();
    await id('country-search').fill('belg');
    await id('option-BE').click();
    await id('continue-button').click();
    // Typed without the accent, it must still find Liège.
    await id('search-city').fill('Lie');
    await page.getByRole('radio', { name: 'Liège' }).click();
    await save(page);
    await expect(id('field-location')).toContainText('Liège');

    // Permission and position have to be in place before the dialog asks for them. These
    // coordinates must come back as Lyon, with no typing.
    await page.context().grantPermissions(['geolocation']);
    await page.context().setGeolocation({ latitude: 45.76, longitude: 4.83 });
    await id('field-location').click();
    await id('continue-button').click();
    await expect(id('search-city')).toHaveValue('Lyon');
    await save(page);
    await expect.poll(() => sara.city.name).toBe('Lyon');
  });

  // One confirmation for all of it, as soon as the last answer is in.
  await expect(id('xmpp-message-success')).toBeHidden();
  // Click and check are repeated together: if the message isn't there within two seconds, the tab
  // is pressed again.
  await expect(async () => {
    await id('tab-preview').click();
    await expect(id('xmpp-message-success')).toBeVisible({ timeout: 2000 });
  }).toPass();
  // The same texts must stand in her own preview and in what another member sees of her.
  const visitor = await begin('adam', `/profile/${sara.uuid}`);
  for (const reader of [page, visitor.getByTestId('screen-profile')])
    for (const text of ['Glass blower', 'My nephews', 'I bake on Sundays', 'Lyon'])
      await expect(reader.getByTestId('profile-scroll-view')).toContainText(text);
});

test('criteria save themselves, and a refused one returns', async ({ begin, server, faults }) => {
  const adam = memberOf(server, 'adam');
  adam.you = {};
  const page = await begin('adam', '/edit-my-profile');
  const id = (name: string) => page.getByTestId(name);
  await id('tab-my-criterias').click();
  await id('criteria-alert').getByRole('button').click();
  await expectAccessible(page);

  await id('criteria-age').click();
  // The button that gave an answer in the profile merely cancels here.
  await expect(id('skip-button')).toHaveText('Cancel');
  const [low, high] = [page.getByRole('slider').first(), page.getByRole('slider').last()];
  // Pulled far to the right, the lower handle comes to stand at 88; one key press puts the upper
  // one at 98. The row must show that pair again after the reload.
  await mouseDrag(low, { x: 240 });
  await expect(low).toHaveAttribute('aria-valuenow', '88');
  await high.press('ArrowLeft');
  await save(page);
  // This criterion is saved by the click itself, with no dialog to confirm.
  await id('criteria-smoke').click();
  await id('criteria-profession').click();
  // No need to wait for the suggestions here, as the click on "Nurse" can't happen before they are
  // shown.
  await id('input-profession').fill('nur');
  await page.getByRole('radio', { name: 'Nurse' }).click();
  await save(page);
  await expect
    .poll(() => adam.you)
    .toMatchObject({ age: { min: 88, max: 98 }, smoke: [4], profession: { name: 'Nurse' } });

  await test.step('the answer to one save leaves the next one standing', async () => {
    // Holds a function for each save that has arrived; calling it lets that save go on to the
    // server.
    const waiting: (() => Promise<void>)[] = [];
    await page.route('**/v4/profile/*', (route) => {
      if (route.request().method() !== 'PUT') return route.continue();
      waiting.push(() => route.continue());
    });
    await id('criteria-alcohol').click();
    await id('criteria-eatHalal').click();
    await waiting[0]();
    await expect.poll(() => waiting.length).toBe(2);
    // The second save is still held, so the tick can't come from the server. An answer to the
    // first save that overwrote the page's state would have removed it.
    expect(await id('criteria-eatHalal').isChecked()).toBe(true);
    await waiting[1]();
  });

  faults.allow(/400/);
  // Playwright asks the newest matching route first, so this one takes over from the route in the
  // step above.
  await page.route('**/v4/profile/*', (route) =>
    route.request().method() === 'PUT'
      ? route.fulfill({ status: 400, json: { errors: [{ message: 'Not today' }] } })
      : route.continue(),
  );
  await choose(page, 'criteria-interests', 'chip-item-1');
  await expect(id('xmpp-message-error')).toContainText('Not today');
  // The refused choice is taken back: the row asks to be filled again, and its group is at
  // nothing.
  await expect(id('criteria-interests').getByTestId('field-to-fill')).toBeVisible();
  // Without the anchor, 10% or 50% would match as well.
  await expect(completionOf(page, 'Personality')).toHaveText(/^0%/);
  // The click takes away a criterion that was saved earlier, and the refusal must bring it back.
  // Without waiting for the 400, the check could pass on the tick from before the click.
  const refusal = page.waitForResponse((response) => response.status() === 400);
  await id('criteria-smoke').click();
  await refusal;
  await expect(id('criteria-smoke')).toBeChecked();

  // Reading still works while saves are refused, so what appears now is what the server kept.
  await page.reload();
  await id('tab-my-criterias').click();
  await expect(id('criteria-age')).toContainText('88 - 98');
  await expect(id('criteria-alert')).toBeHidden();
});

test('what is written stays until the server has taken it, and takes nothing along', async ({
  begin,
  server,
  faults,
}) => {
  faults.allow(/400|ERR_FAILED/);
  const sara = memberOf(server, 'sara');
  Object.assign(sara, { summary: '', profileAnswers: [], you: {} });
  const page = await begin('sara', '/edit-my-profile');
  const id = (name: string) => page.getByTestId(name);
  // Saves wait here unanswered until answerSave decides about them.
  const saves: Route[] = [];
  await page.route('**/v4/profile/*', (route) =>
    route.request().method() === 'PUT' ? void saves.push(route) : route.continue(),
  );
  // Expects exactly one save to be waiting, takes it out and either passes it on to the server or
  // refuses it. It returns once the response is there, so the checks that follow see its effect.
  async function answerSave(isTaken: boolean) {
    await expect.poll(() => saves.length).toBe(1);
    const save = saves.pop()!;
    await (isTaken ? save.continue() : save.fulfill(NOT_TODAY));
    await save.request().response();
  }

  await test.step('a profession, while an earlier save is refused, and then its own', async () => {
    await id('tab-my-criterias').click();
    await id('criteria-smoke').click();
    await id('criteria-profession').click();
    await typeProfession(page, 'Lute maker');
    // This refuses the save of criteria-smoke, made before the dialog opened. It is reported as a
    // general message and must not be blamed on the profession being typed.
    await answerSave(false);
    await expect(id('xmpp-message-error')).toContainText('Not today');
    await expect(id('error-profession')).toBeHidden();
    await id('continue-button').click();
    // Now the profession itself is refused: the error stands at its field, the text stays, and the
    // row behind the dialog is open again.
    await answerSave(false);
    await expect(id('error-profession')).toContainText('Not today');
    await expect(id('input-profession')).toHaveValue('Lute maker');
    await expect(id('criteria-profession').getByTestId('field-to-fill')).toHaveCount(1);
    // Pressed again without typing, so the text that was kept is the one that gets stored.
    await id('continue-button').click();
    await answerSave(true);
    await expect(page.getByRole('dialog')).toBeHidden();
    await expect(id('criteria-profession')).toContainText('Lute maker');
  });

  await test.step('a biography', async () => {
    await id('tab-my-card').click();
    await id('field-summary').getByRole('button').click();
    await id('input-biography').fill(BIO);
    await id('btn-save-bio').click();
    await answerSave(false);
    await expect(id('btn-save-bio')).toBeEnabled();
    await expect(id('input-biography')).toHaveValue(BIO);
    // Also for who doesn't wait for the answer.
    await id('btn-save-bio').click();
    // Closed while the save is still held, so the refusal finds no dialog. The text must be there
    // when it is opened again.
    await page.getByRole('dialog').getByTestId('icon-back').click();
    await expect(page.getByRole('dialog')).toBeHidden();
    await answerSave(false);
    await id('field-summary').getByRole('button').click();
    await expect(id('input-biography')).toHaveValue(BIO);
    await id('btn-save-bio').click();
    await answerSave(true);
    await expect(page.getByRole('dialog')).toBeHidden();
    expect(sara.summary).toBe(BIO);
  });

  await test.step('each answer, though one had no reply and the profile no longer loads', async () => {
    async function answer(question: number, text: string) {
      await id(`question-${question}`).click();
      await id('input-answer').fill(text);
      await id('continue-button').click();
    }
    // The request does reach the server, which stores the answer; the page merely never hears of
    // it and sees a failed connection.
    const loseReply = async (route: Route) => {
      await route.fetch();
      await route.abort();
    };
    await page.route(/profile-questions\/answer/, loseReply, { times: 1 });
    await id('answer-slot').first().getByRole('button').click();
    await answer(2, 'Tajine');
    await expect(page.getByRole('dialog')).toBeHidden();
    await expect(id('answer-slot').first()).toContainText('Tajine');
    await id('answer-slot').nth(1).getByRole('button').click();
    await answer(3, 'My nephews');
    await expect(id('answer-slot').nth(1)).toContainText('My nephews');

    // From here the profile can be neither loaded nor saved. Answers have an address of their own
    // and still get through.
    await page.route('**/v4/profile/*', (route) => route.abort());
    await id('answer-slot').last().getByRole('button').click();
    await answer(1, 'Early mornings');
    await expect(id('answer-slot').last()).toContainText('Early mornings');
    // Each answer is there once, in the order given: the lost reply led neither to a gap nor to a
    // double.
    expect(sara.profileAnswers).toEqual([
      { questionId: 2, content: 'Tajine' },
      { questionId: 3, content: 'My nephews' },
      { questionId: 1, content: 'Early mornings' },
    ]);
  });
});

test('a profile that didn’t load is asked for again; a refusal reaches who has left', async ({
  begin,
  context,
  faults,
}) => {
  faults.allow(/400|profile information/i);
  // Set on the context, since the page doesn't exist until begin has run and its very first
  // requests must be refused.
  await context.route('**/v4/profile/*', (route) => route.fulfill(NOT_TODAY));
  // The start of the app asks for the profile, too, before it asks for this.
  const start = context.waitForEvent('request', (request) => /v4\/preferences/.test(request.url()));
  const page = await begin('adam', '/edit-my-profile');
  const retry = page.getByTestId('scroll-edit-profile').getByTestId('failure-retry');
  // The refusal is lifted after the start has done its own asking; otherwise a late request could
  // load the profile with no press on retry.
  await start;
  await retry.waitFor();
  await context.unrouteAll();
  await retry.click();
  await page.getByTestId('tab-my-criterias').click();
  await expect(page.getByTestId('xmpp-message-error')).toBeHidden();

  await page.route('**/v4/profile/*', async (route) => {
    if (route.request().method() !== 'PUT') return route.continue();
    // Leaves the page from within the handler, so the save is certain to be open when its page
    // goes. The refusal is sent after that and must still be shown.
    await page.getByTestId('back').click();
    await expect(page.getByTestId('scroll-edit-profile')).toHaveCount(0);
    await route.fulfill(NOT_TODAY);
  });
  await page.getByTestId('criteria-smoke').click();
  await expect(page.getByTestId('xmpp-message-error')).toContainText('Not today');
});

test('a picker whose list didn’t load says so, and asks again', async ({ begin, page, faults }) => {
  faults.allow(/ERR_FAILED/);
  // Has to be in place before begin opens the page, or the list could load early.
  await page.route(/geonames\/origins/, (route) => route.abort());
  await begin('sara', '/edit-my-profile');
  await page.getByTestId('field-origin').click();
  const retry = page.getByRole('dialog').getByTestId('failure-retry');
  await retry.waitFor();
  await page.unrouteAll();
  await retry.click();
  await expect(page.getByTestId('checklist-item-FR')).toBeVisible();
});

test('a member who comes back is welcomed, and later asked what is still open', async ({
  faults,
  page,
  server,
}) => {
  faults.allow(/400/);
  const sara = memberOf(server, 'sara');
  // The questions to come are about what is missing here; languages and smoke are among it, and
  // both are filled at the end.
  const known = { readyMarry: 1, body: [1], job: [1], hobbies: [4] };
  sara.me = { ...known, character_traits: [1], interests: [1] };
  server.world.turn(sara.uuid, 'comebackDeleted', true);
  // The clock must be replaced before the app loads, so that its timers can be moved forward
  // later.
  await page.clock.install();
  await openLogin(page);
  await submitLogin(page, testAccounts.sara.login, testAccounts.sara.password);
  const welcome = page.getByTestId('modal-comeBack');
  await expect(welcome).toContainText(sara.name);
  await expectAccessible(page);
  await welcome.getByRole('button', { name: 'Continue' }).click();
  await expect(welcome).toBeHidden();

  // Four minutes pass at once, and the invitation to fill in the rest is due.
  await page.clock.fastForward('04:00');
  await page.getByTestId('modal-askEvolveProfile').getByRole('button', { name: /^Fill/ }).click();
  const questions = page.getByTestId('modal-profileEvolve');
  await expect(questions.getByTestId('icon-back')).toBeHidden();
  await page.route('**/v4/profile/*', (route) =>
    route.request().method() === 'PUT' ? route.fulfill(NOT_TODAY) : route.continue(),
  );
  await page.getByTestId('skip-button').click();
  // A refused save doesn't stop her: the back arrow, which the first question lacks, shows that
  // she is at the next one.
  await expect(questions.getByTestId('icon-back')).toBeVisible();
  await page.unrouteAll();
  await page.getByTestId('skip-button').click();
  await page.getByTestId('checklist-item-0').click();
  await page.getByTestId('continue-button').click();
  await expect(questions).toBeHidden();
  expect(sara.me).toMatchObject({ languages: [999], smoke: 0 });
  expect(sara.account.encourage_modal_show).toBe(1);
});
