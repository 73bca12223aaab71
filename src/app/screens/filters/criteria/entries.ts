/*
 * Builds the chips through which a search takes over a member's wishes for a partner. The profile
 * answers come first, the values of a saved search are laid over them, and wishes that ask for
 * nothing are dropped. Groups are looked for after that, so they are judged by the values really
 * on offer, and a criterion hidden by a group gets no chip of its own. Chips follow the key order
 * of CRITERIA, with the groups placed just before marital.
 */
import {
  getDataFromListOrObject,
  getProfileAnswers,
  MAX_AGE,
  MIN_AGE,
  toNumber,
  type ProfilInfo,
  type Range,
} from '@dmrdev/valtry';
import { isSelvane } from '@/app/constants/brand';
import { getValidKeys } from '@/app/constants/criteria-keys';
import { VALUE_KEEP_ON_MYSELF, VALUE_NO_MATTER } from '@/app/constants/tables';
import { VALUE_NO_MATTER_ORIGIN } from '@/app/helpers/origins';
import type { WishKey } from '@/app/screens/edit-profile/fields/table';

import type { FilterValues } from '../values';
import { getCriteriaField, type Reader } from './rows';
import {
  asksForSingleParent,
  findPractising,
  GROUP_KEYS,
  holds,
  toIds,
  without,
  type CriteriaEntry,
  type Selection,
} from './selection';
import { CRITERIA, getCriteriaLabel, RANGES } from './table';

const KEYS = Object.keys(CRITERIA) as WishKey[];
const BEFORE_GROUPS = KEYS.slice(0, KEYS.indexOf('marital'));

/** Answers that ask for nothing. */
const OPEN = {
  profession: [0, VALUE_NO_MATTER],
  degree: [0, VALUE_NO_MATTER],
  accepting_my_children: [2],
  origin: [VALUE_NO_MATTER_ORIGIN],
};

interface Profile {
  yourProfilInfo?: ProfilInfo | null;
  myProfilInfo?: ProfilInfo | null;
}

/**
 * Both ends must be truthy, so a range with an end of 0 counts as no range.
 */
const isRange = (value: unknown) => Boolean((value as Range)?.min && (value as Range).max);

/** A saved search shows its own values, whatever the profile says by now. */
function layOver(wishes: Selection, saved: FilterValues, reader: Reader): Selection {
  const read = (key: string, stored: unknown) => {
    // A stored range wins only where the profile has a range for the key as well. A falsy result
    // from this function makes the caller fall back to the wish.
    if (RANGES.includes(key)) return isRange(stored) && isRange(wishes[key]) && stored;
    const named = saved.translation?.profession;
    // The translation is used only if its id is among the stored ones; a name left from another
    // profession would mislabel the chip.
    if (key === 'profession') return named && holds(stored, toNumber(named.id)) && named;
    if (key === 'work_after_marriage') return undefined;
    const rows = getCriteriaField(key, stored, reader.isWoman ? 2 : 1, reader);
    // The stored shape is kept: a list gives a list, a single value gives one row. An empty list
    // must become false, because an empty array is truthy and would displace the wish.
    return Array.isArray(stored) ? rows.length > 0 && rows : rows[0];
  };
  const stored = Object.entries(saved.criteria_fields ?? {});
  const laid = stored.map(([key, value]) => [key, read(key, value) || wishes[key]]);
  return { ...wishes, ...Object.fromEntries(laid) };
}

function keepOffered(wishes: Selection, me: ProfilInfo): Selection {
  const { min, max } = wishes.age as Range;
  // Without an answer about children the id counts as 0, and accepting_my_children is then not
  // offered.
  const [children = 0] = toIds(me.hasChild);
  // Extra conditions for a few keys; a key that is not listed passes. Age is offered as soon as
  // one end differs from MIN_AGE or MAX_AGE, as the full span narrows nothing.
  const isOffered: Record<string, boolean> = {
    age: min !== MIN_AGE || max !== MAX_AGE,
    accepting_my_children: ![0, VALUE_KEEP_ON_MYSELF].includes(children),
    sect: isSelvane,
  };
  const keys = getValidKeys(wishes, OPEN).filter((key) => isOffered[key] ?? true);
  return Object.fromEntries(keys.map((key) => [key, wishes[key]]));
}

/** Each group, with the keys whose own chips it replaces. */
function findGroups(values: Selection, isWoman: boolean) {
  const groups: { entry: CriteriaEntry; hidden: string[] }[] = [];
  const pick = (name: string[]) => ({
    name,
    value: Object.fromEntries(name.map((key) => [key, values[key]])),
  });

  if (asksForSingleParent(values)) {
    const hidden = GROUP_KEYS.single_parent;
    const label = 'description_advanced_28_search';
    groups.push({ entry: { ...pick(hidden), icon: '👶', label, type: 'child' }, hidden });
  }
  // For a woman, work_after_marriage and veil are taken out before counting, so her three members
  // must come from the other four criteria.
  const members = findPractising(without(values, isWoman ? ['work_after_marriage', 'veil'] : []));
  // Practices 2, 3 and 4 together are enough by themselves: religious_practice [2, 3, 4] forms the
  // group even if it is the only member.
  if (members.length >= 3 || [2, 3, 4].every((id) => holds(values.religious_practice, id))) {
    const label = 'description_advanced_29_search';
    // More is hidden than the group stores. With interests [9] the test for both 9 and 13 fails,
    // so interests is no member, yet its chip disappears too.
    groups.push({
      entry: { ...pick(members), icon: '🕌', label, type: 'practicing' },
      hidden: [...members, 'religious_practice', 'veil', 'interests', 'character_traits'],
    });
  }
  return groups;
}

/** The member's wishes for a partner, as a search can take them over. */
export function buildCriteriaEntries(
  { yourProfilInfo: you, myProfilInfo: me }: Profile,
  reader: Reader,
  saved?: FilterValues,
): CriteriaEntry[] {
  if (!you || !me) return [];
  const offered = keepOffered(layOver(getProfileAnswers(you, 'partner'), saved ?? {}, reader), me);
  const values: Selection = Object.fromEntries(
    Object.entries(offered).map(([key, content]) => [
      key,
      RANGES.includes(key) ? content : getDataFromListOrObject(content),
    ]),
  );
  // The one criterion that is the member's own answer, and no wish.
  const firstDate = me.firstDatingFantasy
    ? (saved?.criteria_fields?.first_dating_fantasy ?? me.firstDatingFantasy.id)
    : undefined;
  // The first date answer is passed in for the grouping alone. It has no row in CRITERIA, so it
  // can never become a single chip.
  const groups = findGroups({ ...values, first_dating_fantasy: firstDate }, reader.isWoman);

  // The label is made from the rows in offered, which still carry names, while the value to store
  // comes from values.
  const singles = (keys: WishKey[]) =>
    keys
      .filter((key) => key in offered && !groups.some(({ hidden }) => hidden.includes(key)))
      .map((name) => ({
        name,
        icon: CRITERIA[name].icon,
        label: getCriteriaLabel(name, offered[name], reader),
        value: values[name],
      }));
  return [
    ...singles(BEFORE_GROUPS),
    ...groups.map(({ entry }) => entry),
    ...singles(KEYS.slice(BEFORE_GROUPS.length)),
  ];
}
