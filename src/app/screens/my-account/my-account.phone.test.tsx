/*
 * Walks one member through the account tab in a single session: benefits, boost, then photos. The
 * presses depend on each other, as each needs the screen left open before it.
 */
import { find, findText, memberOf, openApp, press, until } from '@/app/testing/phone';

test('a member reads what his pass gives, boosts his profile, and sorts his photos', async () => {
  // Object.assign returns the same object, so the final order can be read from it.
  const adam = Object.assign(memberOf('adam'), { boostsLeft: 1 });
  adam.photos = [9001, 9002].map((id) => ({ id, state: 'APPROVED' }));
  await openApp('adam');
  await press('tab-myaccount');
  await press('tier-badge');
  await find('advanced-search-info');
  await press('icon-back');
  await press('btn-use-boost');
  await findText('Your profile is boosted');

  await press('btn-camera-profile');
  await press('photo-tile-1');
  await press('option-0');
  await until(() => expect(adam.photos.map(({ id }) => id)).toEqual([9002, 9001]));
  await press('switch-private-photo');
  await until(async () => expect(await find('btn-submit-photo')).toBeEnabled());
  await press('btn-submit-photo');
  await find('checkbox-condition-2');
});
