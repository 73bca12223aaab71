/*
 * Checks which extras are listed and in what order, and how the time of a boost is written.
 */
import type { Utilisateur } from '@dmrdev/valtry';

import { formatBoostTime, listExtras } from './extras';

// Extras that are equally in hand keep their listed order, because sort is stable.
test.each([
  [{ entity: 2 }, false, 'profile-boost incognito super-invitation back-profile'],
  [
    { entity: 1, superInvitationRemain: 3, canEditIncognito: true, backProfileRemain: 1_000_000 },
    true,
    'profile-boost super-invitation',
  ],
  [{ entity: 1, backProfileRemain: 2 }, false, 'back-profile incognito super-invitation'],
  [{ entity: 1, boost: 1 }, false, 'profile-boost incognito super-invitation back-profile'],
])('the cards of %j', (member, isPremium, cards) => {
  expect(listExtras(member as Utilisateur, isPremium).join(' ')).toBe(cards);
});

// Minutes are rounded up, so 61 seconds read "2min", while 59 stay in seconds.
test('the time of a boost', () => {
  const times = [125 * 60, 3600, 59 * 60, 61, 59].map((seconds) => formatBoostTime(seconds, 'min'));
  expect(times).toEqual(['2:05', '1:00', '59min', '2min', '59s']);
});
