/*
 * Sends links through the navigators and checks where a member and a visitor end up, both while
 * the app runs and from a cold start. The helper `follow` hands in the link, plays the server's
 * answer if a sign-in was requested, and condenses the outcome into one string that the table can
 * state. That string comes from three traces: pages shown in the in-app browser, requests sent,
 * and the current screen. The last tests go past the table to addresses pressed inside the app and
 * to links that arrive during maintenance.
 */
import { keepSession } from '@/app/testing/kept-session';
import { openNavigators, settle, whereAmI } from './testing/empty-screens';

import {
  getDeeplinkSigninError,
  getSigninSuccess,
  updateApiError,
  type AuthInformation,
} from '@dmrdev/valtry';
import { withDevice } from '@dmrdev/valtry/testing/run-hook';
import { inAppBrowser } from '@/platform/in-app-browser';
import { links } from '@/platform/links';
import { settings } from '@/platform/settings';

import { WEB_URL } from '@/app/constants/links';
import { readLaunchLink } from '@/app/navigation/links/launch-link';
import { openAddress } from '@/app/navigation/links/open-address';

// With the follow-up reduced to nothing, the screen found after a sign-in is due to the link and
// not to later steps.
jest.mock('@/app/service/after-sign-in', () => ({ followUpSignIn: async () => {} }));
withDevice();

// The two hosts must match those used in the table, or its tracked and short links would count as
// foreign addresses.
Object.assign(settings, { trackingHostSelvane: 'click.example', shortLinkHost: 'short.example' });
const SITE = WEB_URL.PROD;
/**
 * The last segment is the secret: `follow` recognises a sign-in by a request that contains
 * `"secret":"key"`.
 */
const KEYED = `${SITE}/deeplink/7/key`;
/** The tracking host of this test answers with what stands behind its "?". */
const tracked = (to: string) => `https://click.example/c?${encodeURIComponent(to)}`;

/**
 * This spy still calls the real function. It is here for its recorded calls, whose last one holds
 * the listener that a running app has registered.
 */
const onLink = jest.spyOn(links, 'onLink');
const launchLink = jest.spyOn(links, 'getLaunchLink');
const showPage = jest.spyOn(inAppBrowser, 'open');
jest.spyOn(inAppBrowser, 'isAvailable').mockResolvedValue(true);
// A reset drops the calls of the row before, which `follow` would otherwise read as pages of its
// own, but also the resolved value, so that is set again.
beforeEach(() => {
  showPage.mockReset().mockResolvedValue(true);
  // Only what stands between the first and a second "?" is decoded. `tracked` encodes its target,
  // so a "?" inside the target can't cut it short.
  globalThis.fetch = jest.fn(async (url: string) => ({
    json: async () => ({ url: decodeURIComponent(url.split('?')[1]) }),
  })) as never;
});

/**
 * Returns "web", "offer 123" or the current screen, with "signs in: " before the latter two if the
 * link asked for a sign-in.
 */
async function follow(link: string, isColdStart: boolean) {
  // A cold start has to know its link before the navigators open; a running app gets it through
  // the listener once they are there.
  launchLink.mockResolvedValue(isColdStart ? link : null);
  await readLaunchLink();
  const { store, sent } = await openNavigators();
  if (!isColdStart) await settle(() => onLink.mock.lastCall![0](link));
  // No server answers here, so the sign-in is completed by hand: first the session is kept, then
  // the success is dispatched.
  const isSigningIn = sent('"secret":"key"').length > 0;
  if (isSigningIn) {
    await keepSession();
    await settle(() => store.dispatch(getSigninSuccess({} as AuthInformation)));
  }
  // A page counts as "web" only if it is the very link that was followed. Another address would
  // give "false" and two pages "web,web", so a wrong or repeated opening fails the row.
  if (showPage.mock.calls.length)
    return showPage.mock.calls.map(([url]) => url === link && 'web').join();
  // `btoa('123')` is "MTIz", so the rows `offpromo/123` and `offpromo/MTIz` both have to end in a
  // request with that same code.
  const end = sent(btoa('123')).length ? 'offer 123' : whereAmI();
  return isSigningIn ? `signs in: ${end}` : end;
}

/** A member begins on "Search", a visitor on "Home". */
const SAME = 'after the sign-in';
/**
 * Each row holds the link, the member's end and the visitor's end. `SAME` in the third place means
 * that the visitor is signed in first and then lands where the member does.
 */
const TABLE = [
  [`${KEYED}/msg/5?utm=mail`, 'Messages {"uuid":"5"}', SAME],
  [`${KEYED}/fiche/42`, 'Profile {"uuid":42}', SAME],
  [`${KEYED}/fiche/4x2`, 'Search', SAME],
  [`selvane://open/deeplink/7/key/unsubEmail`, 'SettingNotification', SAME],
  [`${KEYED}/boost-profile`, 'MyAccount {"showBoost":true}', SAME],
  [`${KEYED}/edit-my-profile`, 'EditMyProfile', SAME],
  [`${KEYED}/promo-code/EID`, 'EnterCode {"param":"EID"}', SAME],
  [`${KEYED}/promo-code`, 'Search', SAME],
  [`${KEYED}/EnterCode/EID`, 'EnterCode {"param":"EID"}', SAME],
  [`${KEYED}/offpromo/123`, 'offer 123', SAME],
  [`${KEYED}/offpromo/MTIz`, 'offer 123', SAME],
  [`${KEYED}/offpromo/%E0!`, 'Search', SAME],
  [`${KEYED}/constructor`, 'web', 'web'],
  [`${KEYED}/phone`, 'web', 'web'],
  [`${KEYED}/other?target=go-to-home`, 'Discovery', 'Home'],
  [`${SITE}/deeplink///list`, 'Notifications', 'Login'],
  [`${SITE}/deeplink///main`, 'Discovery', 'web'],
  [`${SITE}/fr/privacy`, 'web', 'web'],
  [`${SITE}/main/profile/77?from=mail`, 'Profile {"uuid":77}', 'Home'],
  [`${SITE}/main/pass`, 'Subscription', 'Home'],
  [`${SITE}/main/nothing`, 'Search', 'Home'],
  [`${SITE}/forget-password-phone`, 'Search', 'ForgotPassword {"loginType":"PHONE_NUMBER"}'],
  [`${SITE}/contact`, 'Search', 'Contact'],
  [`${SITE}/vpn`, 'VPN', 'VPN'],
  ['https://short.example/msg', 'Search', 'Home'],
  [tracked('https://short.example/msg'), 'Messages', 'Login'],
  [tracked(`${KEYED}/invitations`), 'Demandes', SAME],
  [tracked('https://elsewhere.example/deeplink/7/key/msg'), 'web', 'web'],
  [tracked(''), 'Search', 'Home'],
  ['https://elsewhere.example/deeplink/7/key/msg?via=click.example', 'Search', 'Home'],
  [`${SITE}@elsewhere.example/deeplink/7/key/privacy`, 'Search', 'Home'],
];

describe.each([
  ['while the app runs', false],
  ['from a cold start', true],
])('%s', (_, isColdStart) => {
  test.each(TABLE)('%s leads a member to %s', async (link, end) => {
    await keepSession();
    expect(await follow(link, isColdStart)).toBe(end);
  });

  // For the first row this expects `signs in: Messages {"uuid":"5"}`; a row without `SAME` is
  // compared as it stands.
  test.each(TABLE)('%s, followed by a visitor', async (link, ofMember, end) => {
    expect(await follow(link, isColdStart)).toBe(end === SAME ? `signs in: ${ofMember}` : end);
  });
});

test('a link to our own site, pressed in the app, opens its screen or else its page', async () => {
  await keepSession();
  await openNavigators();
  await settle(() => openAddress(`${SITE}/main/notifications`));
  await settle(() => openAddress(`${SITE}/blog`));
  // The blog page opens over the app, so the screen reached by the first address must still be
  // there.
  expect(whereAmI()).toBe('Notifications');
  expect(showPage.mock.calls.map(([url]) => url)).toEqual([`${SITE}/blog`]);
});

test('a link waits for the end of maintenance', async () => {
  await keepSession();
  const { store } = await openNavigators(updateApiError({ error: 503 }));
  // The link arrives while the maintenance screen is up, and has to be kept until the error is set
  // back to 0.
  await settle(() => onLink.mock.lastCall![0](`${KEYED}/msg`));
  expect(whereAmI()).toBe('Maintenance');
  await settle(() => store.dispatch(updateApiError({ error: 0 })));
  expect(whereAmI()).toBe('Messages');
});

test('a link that signs in tries again after maintenance', async () => {
  launchLink.mockResolvedValue(`${KEYED}/msg`);
  await readLaunchLink();
  const { store, sent } = await openNavigators(updateApiError({ error: 503 }));
  // The failed attempt must neither drop the link nor repeat the request at once: the count stays
  // at 1 until maintenance ends, then becomes 2.
  await settle(() => store.dispatch(getDeeplinkSigninError('error_invalid_response_object')));
  expect(sent('"secret":"key"')).toHaveLength(1);
  await settle(() => store.dispatch(updateApiError({ error: 0 })));
  expect(sent('"secret":"key"')).toHaveLength(2);
});
