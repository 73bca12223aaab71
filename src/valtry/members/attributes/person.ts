/*
 * Holds the answers about looks, studies, work, home, habits and origin as tables of ids and
 * dictionary keys. Some texts vary with gender, others with whether the member or a partner is
 * described. The flag that chooses between those two has opposite senses in different tables, so
 * check the table before passing it.
 */
import {
  KEEP_FOR_MYSELF,
  attributeTable,
  byMyself,
  byPartner,
  bySide,
  forEveryone,
  formTable,
  gendered,
  listed,
  numbered,
  type Entity,
} from './table';

/**
 * The number in a key is not the id: 7 is body_2_entity_man for one gender and athletic for the
 * other.
 */
export const Body = attributeTable(
  [
    { id: 1, name: 'body_1_pid' },
    { id: 7, name: 'body_2_entity_man', gender: 1 },
    { id: 7, name: 'athletic', gender: 2 },
    ...gendered(8, 'body_3'),
    { id: 9, name: 'corpulent', gender: 1 },
    { id: 9, name: 'round', gender: 2 },
    KEEP_FOR_MYSELF,
  ],
  bySide,
);

/**
 * Id 3 stands last on purpose of order alone; its key is still degree_3_pid.
 */
const degrees = attributeTable(numbered('degree_#_pid', [1, 2, 4, 5, 6, 7, 3]), forEveryone);
export const Degree = { ...degrees, getAllForMyProfil: () => degrees.getAll() };

export const Job = attributeTable(
  numbered('job_#_pid', [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17]),
  forEveryone,
);

export const BirthSign = attributeTable(
  numbered('birthsign_#_pid', [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12]),
  forEveryone,
);

export const Hairiness = formTable(
  listed(
    'hairiness_close_shave',
    'hairiness_short_beard',
    'hairiness_medium_bearch',
    'hairiness_mustache',
  ),
);

/**
 * From id 3 on, the keys run ahead: 3 is residence_5, 4 is residence_6 and 5 is residence_7.
 */
const residences = attributeTable(
  [
    ...gendered(0, 'residence_0'),
    ...gendered(1, 'residence_1', '👤️'),
    ...gendered(2, 'residence_2', '👨‍👩‍👧'),
    ...gendered(3, 'residence_5', '🏠'),
    ...gendered(4, 'residence_6'),
    ...gendered(5, 'residence_7', '👩‍👧‍👦'),
    KEEP_FOR_MYSELF,
  ],
  bySide,
);
export const Residence = {
  ...residences,
  // `own` drops 0 and keeps 99; without it, 99 goes and 0 stays.
  getAllByGender: (side: Entity, own = false) => residences.getAll([own ? 0 : 99], side),
};

/**
 * One id reads differently each way: 4 is i_smoke_regularly for oneself and that_bothers_me for a
 * partner. Id 0 has a row for oneself alone.
 */
const smoking = attributeTable(
  [
    { id: 4, name: 'i_smoke_regularly', myself: true },
    { id: 5, name: 'i_smoke_occasionally', myself: true },
    { id: 0, name: 'i_do_not_smoke', myself: true },
    { id: 4, name: 'that_bothers_me', myself: false },
    { id: 5, name: 'it_doesnt_bother_me', myself: false },
    KEEP_FOR_MYSELF,
  ],
  byMyself,
);
export const Smoke = {
  ...smoking,
  getAllbyOption: (myself: boolean, excluded?: number[]) => smoking.getAll(excluded, myself),
  // Leaves the two partner answers, 4 and 5.
  getAllForSearch: () => smoking.getAll([99], false),
};

/**
 * The flag is the reverse of the one in Smoke: `Alcohol.get(1, true)` is the partner's
 * that_bothers_me.
 */
export const Alcohol = attributeTable(
  [
    { id: 1, name: 'i_drink', icon: '🍺', myself: true },
    { id: 0, name: 'i_dont_drink', icon: '🍺', myself: true },
    { id: 1, name: 'that_bothers_me', icon: '🍺', myself: false },
    { id: 0, name: 'it_doesnt_bother_me', icon: '🍺', myself: false },
    { ...KEEP_FOR_MYSELF, myself: true },
  ],
  byPartner,
);

/**
 * "Bothers me" has id 1, while the member's own "only halal" has 2, so ids cannot be compared
 * across the two.
 */
export const EatHalal = attributeTable(
  [
    { id: 2, name: 'i_only_eat_halal', icon: '☪️', myself: true },
    { id: 0, name: 'description_edit_61_my_profile', icon: '☪️', myself: true },
    { id: 1, name: 'that_bothers_me', icon: '☪️', myself: false },
    { id: 0, name: 'it_doesnt_bother_me', icon: '☪️', myself: false },
    KEEP_FOR_MYSELF,
  ],
  byPartner,
);

/** Used only while the server's list of origins is not at hand. */
const builtInOrigins = attributeTable(
  [0, 1, 2, 3, 4, 5].flatMap((id) => gendered(id, `origin_${id}`)),
  bySide,
);
export const Origin = {
  ...builtInOrigins,
  // `own` is true by default here, unlike in Residence, and drops 0; false drops 5.
  getAllByGender: (side: Entity, own = true) => builtInOrigins.getAll([own ? 0 : 5], side),
  // Fixed to the wording of gender 2, with ids 1 to 4.
  getAllForSearch: () => builtInOrigins.getAll([0, 5], 2),
};

/** Used only while the server's list of languages is not at hand. */
export const Language = attributeTable(numbered('languages_#_pid', [1, 2, 3, 4, 5]), forEveryone);
