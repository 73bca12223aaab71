import { TURNSTILE_SITE_KEY } from '@/app/constants/service-keys';
import { serviceAddress } from '@/platform/service-link/address';
import { SEND_TO_APP } from '@/platform/web-page';

/** Where a server stands in for the outside services, the widget comes from there too. */
const CHALLENGE_HOST = serviceAddress ?? 'https://challenges.cloudflare.com';

/** A text inside a script, which it can't end. */
const quote = (text: string) => JSON.stringify(text).replaceAll('<', '\\u003c');

/** The page that draws the widget and tells the app of each token. */
export const buildCaptchaPage = (language: string) => `<!doctype html>
<html>
<head>
<meta name="viewport" content="width=device-width, initial-scale=1, user-scalable=no">
<style>
  html, body { height: 100%; margin: 0; overflow: hidden; }
  body, #myWidget { display: flex; align-items: center; justify-content: center; width: 100%; }
</style>
<script>
  const send = (message) => ${SEND_TO_APP}(JSON.stringify(message));
  function _turnstileCb() {
    send({ type: 'load' });
    turnstile.render('#myWidget', {
      language: ${quote(language)},
      theme: 'light',
      sitekey: ${quote(TURNSTILE_SITE_KEY)},
      callback: (token) => send({ type: 'token', token }),
      'error-callback': (error) => send({ type: 'error', error }),
    });
  }
</script>
</head>
<body>
<div id="myWidget"></div>
<script src="${CHALLENGE_HOST}/turnstile/v0/api.js?onload=_turnstileCb" async defer></script>
</body>
</html>`;

/** Nothing for any other message. */
export function readToken(text: string): string | undefined {
  try {
    const { type, token } = JSON.parse(text);
    return type === 'token' && typeof token === 'string' ? token : undefined;
  } catch {
    // The page says other things, too.
    return undefined;
  }
}
