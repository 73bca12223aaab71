/*
 * Translates a member's profile into the engagement service's attributes and saves them under the
 * member's id. The translation is kept apart from the saving, so it can be tested without the
 * service.
 */
import { readUtc, toNumber, type Utilisateur } from '@dmrdev/valtry';
import { engagement, type EngagementAttributes } from '@/platform/engagement';

import { readEnvironment } from '@/app/constants/environment';
import { quietly } from '@/app/service/log-service';

/** What earlier versions of the app have told the service. */
const REMOVED = [
  'picture',
  'is_premium',
  'age',
  'profile_filled',
  'email_confirmed',
  'is_reactivated',
  'registration_date',
  'subscription_date',
];

export function describeForEngagement(me: Partial<Utilisateur>): EngagementAttributes {
  // A date that can't be read becomes `NaN` and is filtered out below, so it is left out rather
  // than sent empty.
  const dates = Object.entries({
    birthdate: readUtc(`${me.birthdate?.slice(0, 10)} 00:00:00`),
    Boost_date: readUtc(me.boostDate),
    Incognito_date: readUtc(me.incognitoDate),
    Super_invit_date: readUtc(me.superInvitationDate),
    Back_button_date: readUtc(me.backButtonDate),
  });
  // Turns "02-03-2026" into "2026-03-02". The comparison uses the start of that day in UTC, so
  // incognito already counts as ended during the day itself.
  const incognitoEnd = String(me.incognitoExpiredDate).split('-').reverse().join('-');
  return {
    firstname: me.name ?? '',
    gender: me.entity === 2 ? 'Female' : 'Male',
    Boost_active: toNumber(me.boostNumberRemain) > 0 || me.boost === 1,
    Incognito_active: readUtc(`${incognitoEnd} 00:00:00`) > Date.now(),
    Super_invit_active: toNumber(me.superInvitationRemain) > 0,
    Back_button_active: toNumber(me.backProfileRemain) > 0,
    ...Object.fromEntries(dates.filter(([, time]) => !Number.isNaN(time))),
    ...Object.fromEntries(REMOVED.map((name) => [name, null])),
  };
}

export const saveEngagementProfile = quietly(async (me: Partial<Utilisateur>) => {
  // Other modes send nothing, and neither does a profile without an id, such as one not loaded
  // yet.
  const { mode = 'prod' } = await readEnvironment();
  if (me.uuid && (mode === 'prod' || mode === 'preprod'))
    await engagement.saveProfile(String(me.uuid), describeForEngagement(me));
});
