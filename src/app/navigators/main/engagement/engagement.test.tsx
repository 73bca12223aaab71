/*
 * Checks the way from a code in the store to its effect, with the navigators mounted and a member
 * whose profile each case adjusts. The effects are read as the current screen, the requests sent
 * or the state of the store. Promotions arriving from the server and the attributes for the
 * engagement service are tested apart from the codes.
 */
import { keepSession } from '@/app/testing/kept-session';
import { openNavigators, settle, whereAmI } from '../../testing/empty-screens';

import {
  getMyProfileSuccess,
  setDeeplinkPushNotification,
  type ApplicationState,
  type Utilisateur,
} from '@dmrdev/valtry';
import { resultType, setReduxData } from '@dmrdev/valtry/core/request-actions';
import { withDevice } from '@dmrdev/valtry/testing/run-hook';

import { describeForEngagement } from './attributes';

// Without the host no sheet is rendered, and an offered product shows only as its `open` flag in
// the store.
jest.mock('../ProductModalHost', () => ({ ProductModalHost: () => null }));
withDevice();

async function openAs(me: object) {
  await keepSession();
  // `me` is spread last, so a case can override the id or the entity.
  return openNavigators(getMyProfileSuccess({ uuid: 7, entity: 1, ...me } as Utilisateur));
}

const ELITE = { premium: true, isElite: true };

// Some rows expect "Search", where the member begins: the code was not meant for this profile, or
// led nowhere. The last one holds a letter that `btoa` can't encode, and must still be cleared.
test.each([
  ['AddPhoto', {}, 'BlurPhoto'],
  ['Paywall', { premium: true }, 'Subscription'],
  ['Paywall', ELITE, 'Search'],
  ['Paywall', { entity: 2 }, 'Search'],
  ['femalePaywall', { entity: 2 }, 'ChoosePlanSubscription'],
  ['notificationsList', {}, 'Notifications'],
  ['promo-profile/EID/x', {}, 'EnterCode {"param":"EID"}'],
  ['promo-profile/EID', ELITE, 'Search'],
  ['contactFilters', {}, 'EditMyDesires'],
  ['android-promo/half-price', {}, 'Search'],
  ['boostProfile', { boostNumberRemain: 3 }, 'MyAccount'],
  ['subscription/ع', {}, 'Search'],
])('the code %s takes %j to %s and is cleared', async (code, me, end) => {
  const { store } = await openAs(me);
  await settle(() => store.dispatch(setDeeplinkPushNotification(code)));
  expect(whereAmI()).toBe(end);
  expect((store.getState() as ApplicationState).deepLinkState.data).toBeFalsy();
});

test('codes that ask the server, or offer a product', async () => {
  const { store, sent } = await openAs(ELITE);
  // As the member has everything, "promo-profile/no" falls through to the survey, while
  // "my-subscription/no" is taken as a promotion. That is why only one answer "no" is expected.
  for (const code of ['my-subscription/no', 'promo-profile/no', 'boostProfile', 'searchScreen'])
    await settle(() => store.dispatch(setDeeplinkPushNotification(code)));
  expect(sent('"chosen":"no"')).toHaveLength(1);
  expect(sent('"question":"promo-profile"')).toHaveLength(1);
  await settle();
  // The boost window opens a second after its code, and "searchScreen" is the one code that stays
  // in the store.
  expect(store.getState()).toMatchObject({
    buyBoostModal: { open: true },
    deepLinkState: { data: 'searchScreen' },
  });
});

// The third value counts requests with `"forcepromo":true`. Only the discount of 50 without a free
// trial causes one; "MTIz" is "123" in base64.
test.each([
  [{ id: 123, discount: 30 }, 'PromoSubscription {"code":"MTIz"}', 0],
  [{ id: 123, discount: 50 }, 'Search', 1],
  [{ id: 123, discount: 50, freeTrial: '3D' }, 'Search', 0],
])('the promotion %j leads to %s', async (data, end, reloads) => {
  const { store, sent } = await openAs({});
  // Marks the request as begun, so that the data set next counts as its completion.
  store.dispatch({ type: resultType('promotion', 'ATTEMPT') });
  await settle(() => store.dispatch(setReduxData('promotion', { data })));
  expect([whereAmI(), sent('"forcepromo":true').length]).toEqual([end, reloads]);
});

test('the service gets dates as UTC, and no date that is missing', () => {
  // Months count from 0, so this is noon UTC on 1 March 2026.
  jest.setSystemTime(Date.UTC(2026, 2, 1, 12));
  const describe = (me: object) => describeForEngagement(me as Utilisateur);
  const told = describe({ birthdate: '1970-01-02', boostDate: '1970-01-01 00:00:05', boost: 1 });
  // One day after the epoch is 86,400,000 ms, and five seconds are 5000. `boost: 1` is enough for
  // an active boost, even with no remaining number.
  expect(told).toMatchObject({
    birthdate: 86_400_000,
    Boost_date: 5000,
    Boost_active: true,
    age: null,
  });
  expect(told).not.toHaveProperty('Incognito_date');
  // Midnight on 1 March has passed by noon, while midnight on 2 March is still ahead.
  expect(describe({ incognitoExpiredDate: '01-03-2026' }).Incognito_active).toBe(false);
  expect(describe({ incognitoExpiredDate: '02-03-2026' }).Incognito_active).toBe(true);
});
