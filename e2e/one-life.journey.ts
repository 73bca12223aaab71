/*
 * Takes two new members through one story, from sign-up through an invitation, a chat, a call and
 * a cancelled pass to the deletion of an account, once per brand and in that brand's language. The
 * steps form a chain: they start from the screens and data that earlier ones left, so they can't
 * be reordered or run alone. Two devices stay open throughout, and much of what one does is
 * checked on the other.
 */
import { expect, type Page } from './fixtures';
import { buyPass, signUp } from './steps';
import { agreeToCalls, hangUp, talk } from './support/calls';
import { rowOf, untilOnline, write } from './support/chatting';
import { testWithCamera as test, writeFilm } from './support/film';
import { newestMember, shown } from './support/sign-up';

/**
 * The words are those that the app shows or expects in that language. `unsubscribe` and `delete`
 * are also typed into the confirmation fields, and `invited` contains the name given at sign-up,
 * so a change in one place needs the other.
 */
const BRANDS = [
  {
    brand: 'selvane',
    locale: 'en-GB',
    words: {
      newcomers: 'Welcome the newcomers',
      invited: 'Nour has received your first invitation',
      goOn: 'Discover other profiles',
      accept: 'Accept',
      cancel: 'Cancel my subscription',
      unsubscribe: 'Unsubscribe',
      delete: 'Delete',
      gone: 'This account is suspended, inactive or blocked',
    },
  },
  {
    brand: 'vindara',
    locale: 'fr-FR',
    words: {
      newcomers: 'Bienvenue aux nouvelles',
      invited: 'Nour a reçu votre première invitation',
      goOn: "Découvrir d'autres profils",
      accept: 'Accepter',
      cancel: 'Résilier mon abonnement',
      unsubscribe: 'Résilier',
      delete: 'Supprimer',
      gone: 'Ce compte est suspendu, inactif ou bloqué',
    },
  },
] as const;

/**
 * Presses one after another: each click waits for its button, so a later id may belong to a screen
 * that an earlier press opens.
 */
async function press(page: Page, ...testIDs: string[]) {
  for (const testID of testIDs) await shown(page, testID).first().click();
}

/** At a moment of its own choosing, the app asks a new member to complete the profile. */
const declineAdvice = (page: Page) =>
  page.addLocatorHandler(page.getByTestId('modal-askEvolveProfile'), (advice) =>
    advice.getByTestId('modal-close-btn').dispatchEvent('click'),
  );

for (const { brand, locale, words } of BRANDS)
  test.describe(brand, () => {
    test.use({ brand, locale });

    test('one life, from two sign-ups to a farewell', async ({ film, newDevice, server }) => {
      // Ten minutes, since all steps share the time limit of one test.
      test.setTimeout(600_000);
      const [nour, idris] = [await newDevice(), await newDevice()];
      // Playwright runs the handler when the window shows up during a later action or check, so it
      // is set before the sign-ups, after which the window may come at any time.
      for (const page of [nour, idris]) await declineAdvice(page);

      await test.step('two strangers sign up and show their faces', async () => {
        await writeFilm(film, { blinks: true });
        // The order matters: she has to exist before he looks among the newcomers, and he has to
        // be the newest member when the test later waits for him through `newestMember`.
        await signUp(nour, server, { entity: 2, name: 'Nour', showsFace: true });
        await signUp(idris, server, { entity: 1, name: 'Idris', showsFace: true });
        // Only this brand greets a man with his free invitations.
        if (brand === 'selvane')
          await idris.getByRole('button', { name: 'Discover the profiles' }).click();
      });

      await test.step('he finds her among the newcomers, and invites her', async () => {
        await press(idris, 'tab-discovery');
        await idris.getByText(words.newcomers).click();
        await shown(idris, 'recommend-profile-item').filter({ hasText: 'Nour' }).first().click();
        await expect(shown(idris, 'profile-name-bar').first()).toContainText('Nour');
        await press(idris, 'heart-photo');
        await idris.getByTestId('input-invitation-message').fill('Salam Nour, off to the stars?');
        await press(idris, 'btn-send-like');
        await expect(idris.getByText(words.invited)).toBeVisible();
        await idris.getByRole('button', { name: words.goOn }).click();
      });

      await test.step('she accepts, reads and answers', async () => {
        await press(nour, 'tab-demandes');
        await expect(shown(nour, 'invitation-profile-item')).toContainText('Idris');
        await press(nour, 'accept');
        // The press above just opens a dialog; the invitation is accepted in there.
        await nour.getByRole('dialog').getByRole('button', { name: words.accept }).click();
        await expect(rowOf(nour, 'off to the stars?')).toBeVisible();
        await write(nour, 'Wa alaykum salam! Only on weekdays.');
      });

      await test.step('a man needs a pass to write, so he buys one', async () => {
        await press(idris, 'tab-demandes', 'write-message');
        await buyPass(idris);
      });

      await test.step('they chat', async () => {
        await press(idris, 'tab-messages', 'thread-Nour');
        await expect(rowOf(idris, 'Only on weekdays')).toBeVisible();
        await write(idris, 'May I call you on Sunday, then?');
        // Neither page is reloaded in this step, so the messages have to arrive in the open chat
        // by themselves.
        await expect(rowOf(nour, 'call you on Sunday')).toBeVisible();
        await write(nour, 'Why wait?');
        await expect(rowOf(idris, 'Why wait?')).toBeVisible();
      });

      await test.step('they agree to a call, and talk', async () => {
        await agreeToCalls(idris, nour);
        await talk(idris, nour);
        await hangUp(nour, idris);
      });

      await test.step('he cancels his pass', async () => {
        // Back comes first because the chat is still open after the call.
        await press(idris, 'back-btn', 'tab-myaccount', 'btn-settings', 'btn-mon-compte-section');
        await press(idris, 'menu-my_pass', 'btn-cancel-subscription');
        await press(idris, 'answer-other');
        await idris.getByTestId('input-survey-text').fill('I look no further');
        await press(idris, 'btn-survey-continue');
        await idris.getByRole('button', { name: words.cancel }).click();
        await idris.getByTestId('input-survey-text').fill('Nour');
        await press(idris, 'btn-survey-confirm');
        await idris.getByTestId('input-confirm-unsubscribe').fill(words.unsubscribe);
        // The pass is opened anew from its home; a cancellation that can still be withdrawn shows
        // that it hasn't ended yet.
        await press(idris, 'btn-confirm-unsubscribe', 'btn-pass-home', 'menu-my_pass');
        await expect(idris.getByTestId('btn-withdraw-cancellation')).toBeVisible();
      });

      await test.step('it lasts until its end: he can still read their chat', async () => {
        await idris.goto('/messages');
        await press(idris, 'thread-Nour');
        await expect(rowOf(idris, 'Why wait?')).toBeVisible();
        // Loading the page anew cut his connection. Waiting for it here makes sure that he can be
        // told when she deletes her account in the next step.
        await untilOnline(server, newestMember(server));
      });

      await test.step('she deletes her account', async () => {
        await press(nour, 'back-btn', 'tab-myaccount', 'btn-settings', 'btn-mon-compte-section');
        await press(nour, 'btn-delete-my-account-settings', 'btn-delete-my-account');
        await nour.getByTestId('input-confirm-delete').fill(words.delete);
        await press(nour, 'btn-confirm-delete');
        await expect(nour.getByTestId('screen-delete-account-success')).toBeVisible();
      });

      await test.step('he sees that she is gone', async () => {
        // His chat has stayed open since before the deletion, so the warning must appear without a
        // reload.
        await expect(idris.getByTestId('chat-warning')).toContainText(words.gone);
        await press(idris, 'back-btn', 'tab-demandes');
        await expect(shown(idris, 'invitation-profile-item')).toContainText(words.gone);
      });
    });
  });
