/*
 * Holds the answers about faith as rows that tie an id to a dictionary key. One id may have
 * several rows, told apart by `gender` or by `myself`, and the function given to each table turns
 * the arguments of a lookup into those two conditions. Where a table needs other lists for a form
 * or a search, its lookups are spread into a new object and list methods are added or replaced
 * there.
 */
import {
  KEEP_FOR_MYSELF,
  NO_MATTER,
  attributeTable,
  byMyself,
  byPartner,
  bySide,
  forEveryone,
  gendered,
  listed,
  type AttributeRow,
  type Entity,
} from './table';

const religiousness = attributeTable(
  [
    ...gendered(0, 'religious_no', '🤲'),
    ...gendered(1, 'religious_yes', '🤲'),
    NO_MATTER,
    KEEP_FOR_MYSELF,
  ],
  bySide,
);
export const Religious = {
  ...religiousness,
  getForMe: religiousness.get,
  // Without flags both 88 and 99 are dropped. `own` alone keeps 99 and drops 88; `partner` keeps
  // 88 and drops 99, and wins when both flags are set.
  getAllByGender: (side: Entity, own = false, partner = false) =>
    religiousness.getAll([...(partner ? [] : [88]), ...(own && !partner ? [] : [99])], side),
  // Gives the same list as getAllByGender without flags.
  getAllByGenderForMyProfil: (side: Entity) => religiousness.getAll([88, 99], side),
};

/** One answer in the first person and in the words for a wished partner. */
const bothWays = (id: number, name: string): AttributeRow[] => [
  { id, name, myself: true },
  { id, name: `${name}_you`, myself: false },
];

/**
 * 4 and 6 exclude each other, 8 excludes all others; sign-up branches on these ids.
 */
export const ReligiousPractice = attributeTable(
  [
    { id: 4, name: 'religious_practice_4_pid' },
    { id: 6, name: 'religious_commitment_2_pid' },
    ...bothWays(3, 'religious_practice_3_pid'),
    ...bothWays(1, 'religious_practice_1_pid'),
    ...bothWays(2, 'religious_practice_2_pid'),
    ...bothWays(5, 'religious_practice_5_pid'),
    ...bothWays(7, 'religious_practice_6_pid'),
    { id: 8, name: 'religious_commitment_3_pid', gender: 1, myself: true },
    { id: 8, name: 'religious_commitment_3_pid_female', gender: 2, myself: true },
    { id: 8, name: 'religious_commitment_3_pid_you', myself: false },
  ],
  (partner = false, gender?: Entity) => ({ myself: !partner, gender }),
);

/**
 * Some texts also occur in ReligiousPractice under other ids: religious_commitment_2_pid is 2 here
 * and 6 there, religious_commitment_3_pid is 3 here and 8 there. Ids of the two tables must not be
 * mixed.
 */
export const ReligiousCommitment = attributeTable(
  [
    { id: 1, name: 'religious_commitment_1_pid' },
    { id: 2, name: 'religious_commitment_2_pid' },
    { id: 3, name: 'religious_commitment_3_pid', gender: 1 },
    { id: 3, name: 'religious_commitment_3_pid_female', gender: 2 },
    { id: 4, name: 'religious_commitment_4_pid' },
    { id: 5, name: 'religious_commitment_5_pid' },
  ],
  bySide,
);

/**
 * Rows run from most to least frequent, which is not the order of the ids.
 */
export const PracticeSalat = attributeTable(
  [
    { id: 1, name: 'practice_salat_everyday' },
    { id: 3, name: 'practice_salat_sometimes' },
    { id: 2, name: 'practice_salat_never' },
  ],
  forEveryone,
);

/**
 * Ids come from the place in the list, counted from 1, so a name put in or moved would change the
 * meaning of answers already saved. Append new ones at the end.
 */
export const Sect = attributeTable(
  listed(
    'sect_sunni',
    'sect_shiite',
    'sect_ibadi',
    'sect_ismaili',
    'sect_ahmadi',
    // An older spelling of 4; still held by some profiles, offered to nobody.
    'sect_ishmaelite',
  ),
  forEveryone,
);

/**
 * Id 0 is a real answer, so an id must not be tested by truthiness.
 */
export const ConvertReligion = attributeTable(
  [
    { id: 0, name: 'by_birth' },
    { id: 1, name: 'male_converted', gender: 1 },
    { id: 1, name: 'converted', gender: 2 },
    { id: 2, name: 'no_matter' },
  ],
  bySide,
);

/**
 * The lookup flag says "partner": id 1 gives i_have_already_done_the_hajj without it and
 * already_done_the_hajj with true.
 */
export const Pilgrimage = attributeTable(
  [
    { id: 1, name: 'i_have_already_done_the_hajj', myself: true },
    { id: 2, name: 'i_have_already_done_the_umrah', myself: true },
    { id: 3, name: 'intend_to_do_it_soon_inshallah', myself: true },
    { id: 1, name: 'already_done_the_hajj', myself: false },
    { id: 2, name: 'already_done_the_umrah', myself: false },
    { id: 3, name: 'soon_inshallah', myself: false },
  ],
  byPartner,
);

/**
 * Here the flag says "myself", the reverse of Pilgrimage: true picks the member's own wording.
 */
const veils = attributeTable(
  [
    { id: 1, name: 'wear_veil_hijab' },
    { id: 2, name: 'wear_veil_turban' },
    { id: 3, name: 'wear_veil_niqab' },
    { id: 0, name: 'i_dont_wear_a_veil', myself: true },
    { id: 0, name: 'i_dont_wear_a_veil_you', myself: false },
    KEEP_FOR_MYSELF,
  ],
  byMyself,
);
/**
 * Kept apart from the table because id 3 has another text in the advanced search.
 */
const VEILS_OF_ADVANCED_SEARCH: AttributeRow[] = [
  { id: 1, name: 'wear_veil_hijab' },
  { id: 2, name: 'wear_veil_turban' },
  { id: 3, name: 'wear_veil_niqab_advanced_search' },
  { id: 0, name: 'i_dont_wear_a_veil_you' },
];
export const Veil = {
  ...veils,
  // Replaces the table's own getAll. With advancedSearch set, `myself` has no effect, but excluded
  // ids are still left out: `getAll([0], true, true)` gives the rows 1, 2 and 3.
  getAll: (excluded: number[] = [], myself = true, advancedSearch = false) =>
    advancedSearch
      ? VEILS_OF_ADVANCED_SEARCH.filter((row) => !excluded.includes(row.id))
      : veils.getAll(excluded, myself),
};

/** The first date: with a guardian, or without. */
export const FirstDatingFantasy = attributeTable(
  listed('first_dating_fantasy_1_pid', 'first_dating_fantasy_2_pid'),
  forEveryone,
);
