/*
 * Answers the request for the captcha's script with one of its own, which passes the page a fresh
 * token at once instead of asking anything. The token joins the shared `captchaTokens` before the
 * reply goes out, so it is on record by the time a page can present it.
 */
import { randomUUID } from 'node:crypto';

import type { Area } from '../areas/area';
import { open } from '../http/server';

/** Speaks as the captcha's own script does, and lets everybody through. */
const widget = (token: string) => `{
  window.turnstile = {
    render(place, { callback }) {
      document.querySelector(place).innerHTML = '<p style="margin: 0; padding: 20px 24px; border: 1px solid #ccc; ' +
        'background: #fafafa; color: #222; font: 14px system-ui">&#10003; Captcha of the local server</p>';
      callback('${token}');
    },
  };
  window[new URL(document.currentScript.src).searchParams.get('onload')]?.();
}`;

export const captchaRoutes: Area = (app, { services }) => {
  app.get('/turnstile/v0/api.js', open, (_request, reply) => {
    const token = randomUUID();
    services.captchaTokens.add(token);
    // A script from the browser's cache would hand out the same token twice, and each serves only
    // once.
    return reply.header('cache-control', 'no-store').type('text/javascript').send(widget(token));
  });
};
