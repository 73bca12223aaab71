/*
 * Shows a page with one button for each test account and one for a newcomer, each carrying a
 * finished sign-in answer. The identities behind the answers are stored under their tokens while
 * the page is built, before anybody has chosen. A click passes the answer on to the window that
 * opened the page or, without one, to the return address.
 */
import { randomUUID } from 'node:crypto';

import type { Area } from '../areas/area';
import { open } from '../http/server';
import { Refusal } from '../http/refusal';
import { testAccounts } from '../seed/accounts';
import { escapeHtml, htmlPage } from './html';

interface Ask {
  Querystring: { provider?: string; state?: string; returnTo?: string; limited?: string };
}

/**
 * The first one also serves when the query names none or an unknown one.
 */
const PROVIDERS = ['google', 'apple', 'facebook'];

/** Stands in for the sign-in pages of Google, Apple and Facebook: choose who you are. */
export const identityRoutes: Area = (app, { identities }) => {
  app.get<Ask>('/lab/identities', open, ({ query }, reply) => {
    const provider = PROVIDERS.find((name) => name === query.provider) ?? PROVIDERS[0];
    const { state = '', returnTo = '' } = query;
    // The page's script navigates to this address, and with such a scheme the browser would run or
    // show its content instead of returning to the app.
    if (/^\s*(javascript|data):/i.test(returnTo)) throw new Refusal(400, 'error_invalid_request');
    const people = [
      ...Object.values(testAccounts).map(({ login }) => login),
      `newcomer-${randomUUID().slice(0, 6)}@example.com`,
    ];
    const choices = people.map((email) => {
      const token = randomUUID();
      // The token is new on each load, but the id depends only on provider and address, so the
      // same choice is the same person next time.
      identities.set(token, { id: `${provider}-${email}`, email, provider });
      // With `limited` in the query the spread adds nothing, and the answer has no `permissions`
      // field at all.
      const answer = new URLSearchParams({
        state,
        token,
        ...(!query.limited && { permissions: 'public_profile,email' }),
      });
      return `<button data-answer="${escapeHtml(String(answer))}">${escapeHtml(email)}</button>`;
    });
    return reply.type('text/html').send(
      htmlPage(
        'Choose an account',
        `<h1>Choose an account</h1><p>This page takes the place of the sign-in with ${provider}.</p>
          <div class="choices">${choices.join('')}</div>`,
        `const returnTo = ${scriptText(returnTo)};
          for (const button of document.querySelectorAll('button')) button.onclick = () => {
            const answer = button.dataset.answer;
            if (window.opener) window.opener.postMessage(answer, returnTo);
            else location.href = returnTo + '?' + answer;
          };`,
      ),
    );
  });
};

/** A text inside a script: no `</script>` in it may end the script. */
const scriptText = (text: string) => JSON.stringify(text).replaceAll('<', '\\u003c');
