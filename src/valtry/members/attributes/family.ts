/*
 * Holds the answers about marriage, children and work in a couple, as tables of ids and dictionary
 * keys. The same id can have one text for the member and another for a wished partner, or one for
 * each gender, so a lookup needs the flags of its table as well as the id. The objects built
 * around the tables reorder arguments or leave out special answers for particular forms. Children
 * are the hardest case: two questions share one table, and the search adds rows of its own.
 */
import {
  KEEP_FOR_MYSELF,
  NO_MATTER,
  attributeTable,
  byPartner,
  bySide,
  forEveryone,
  formTable,
  gendered,
  listed,
  numbered,
  type AttributeRow,
  type Entity,
} from './table';

/**
 * The ids have a gap: no row has 2.
 */
const maritalStatuses = attributeTable(
  [
    ...gendered(0, 'marital_0'),
    ...gendered(1, 'marital_1', '💗'),
    ...gendered(3, 'marital_3', '💔'),
    ...gendered(4, 'marital_4', '💔'),
    ...gendered(5, 'marital_5', '🖤'),
    NO_MATTER,
    KEEP_FOR_MYSELF,
  ],
  bySide,
);
/**
 * Without a side the list is empty. With one, 0, 88 and 99 are left out, which leaves 1, 3, 4 and
 * 5.
 */
const maritalAnswers = (side?: Entity) => (side ? maritalStatuses.getAll([0, 88, 99], side) : []);
/**
 * The last two names are one and the same function, so a change to it reaches both.
 */
export const Marital = {
  ...maritalStatuses,
  // 0 is dropped in both cases; `own` then drops 88 and keeps 99, and without it the reverse
  // holds.
  getAllByGender: (side: Entity, own = false) => maritalStatuses.getAll([0, own ? 88 : 99], side),
  getAllByGenderForMyProfil: maritalAnswers,
  getAllByGenderWithoutSpecial: maritalAnswers,
};

/**
 * Has no `myself`, unlike id 4, which needs one row for each wording.
 */
const ONE_CHILD = {
  id: 1,
  name: 'description_additional_23_profile_details',
  icon: '👩‍👦',
  shall: false,
};
const TWO_CHILDREN = {
  id: 2,
  name: 'description_additional_24_profile_details',
  icon: '👩‍👧‍👦',
  shall: false,
};
/**
 * `shall` separates children one has from children one wants, and the ids overlap: for oneself, 0
 * is children_no under the first and me_shall_child_0_pid under the second. Both flags must be
 * right, or a valid id yields the text of another question.
 */
const children = attributeTable(
  [
    { id: 0, name: 'children_no', icon: '👶', shall: false },
    ONE_CHILD,
    TWO_CHILDREN,
    {
      id: 4,
      name: 'description_additional_59_profile_details',
      icon: '👶',
      shall: false,
      myself: true,
    },
    {
      id: 4,
      name: 'description_additional_25_profile_details',
      icon: '👶',
      shall: false,
      myself: false,
    },
    { id: 5, name: 'you_has_child_5_pid', shall: false, myself: false },
    { ...NO_MATTER, shall: false, myself: false },
    ...numbered('me_shall_child_#_pid', [0, 1, 2, 3]).map((row) => ({
      ...row,
      shall: true,
      myself: true,
    })),
    ...numbered('you_shall_child_#_pid', [0, 1, 2, 5]).map((row) => ({
      ...row,
      shall: true,
      myself: false,
    })),
    { ...KEEP_FOR_MYSELF, myself: true },
  ],
  (shall: boolean, myself: boolean) => ({ shall, myself }),
);
/**
 * Stays outside the table because its ids mean something else there: 1 is "has a child" here, but
 * exactly ONE_CHILD in the table.
 */
const CHILDREN_CRITERIA: AttributeRow[] = [
  { id: 1, name: 'has_child', icon: '👶' },
  { id: 0, name: 'children_no_criteria', icon: '👶' },
  { id: 88, name: 'children_yes_no_criteria' },
];
/** Those that a partner has: the answers of the search are among them. */
const getChildren = (excluded: readonly number[], shall: boolean, myself: boolean) => [
  ...children.getAll(excluded, shall, myself),
  ...(shall || myself ? [] : CHILDREN_CRITERIA.filter(({ id }) => !excluded.includes(id))),
];
/**
 * Listed by name, since their ids are shared: dropping id 0 would also remove children_no, and
 * dropping 5 would remove you_shall_child_5_pid.
 */
const UNANSWERED_CHILDREN = [
  'me_shall_child_0_pid',
  'you_shall_child_0_pid',
  'you_has_child_5_pid',
];
export const Child = {
  ...children,
  // `own` drops 88, `partner` drops 99, and either one also drops the names above; with neither,
  // nothing is removed. So `(true, true, true)` loses me_shall_child_0_pid but keeps the keys for
  // 1, 2 and 3.
  getAllbyOptions: (shall: boolean, myself: boolean, own = false, partner = false) =>
    getChildren([...(own ? [88] : []), ...(partner ? [99] : [])], shall, myself).filter(
      (row) => !(own || partner) || !UNANSWERED_CHILDREN.includes(row.name),
    ),
  // The table's 88 is left out because the criteria bring their own. Ids 0 and 1 occur twice in
  // the result, under different names, so an id alone does not identify a row.
  getAllForSearch: () => [...children.getAll([5, 88], false, false), ...CHILDREN_CRITERIA],
  // For a partner's existing children the criteria are still added, without their 88.
  getAllbyOptionsWithoutSpecial: (shall: boolean, myself: boolean) =>
    getChildren([88, 99], shall, myself),
  // Hands out the shared array itself, so callers must not sort or change it.
  getAllByOptionsForCriteria: (criteria: boolean, myself: boolean) =>
    criteria && !myself ? CHILDREN_CRITERIA : [],
};

/** From a baby to a youngest child of fifteen or more. */
export const ChildrenAge = attributeTable(
  listed(...[11, 17, 18, 13, 60].map((text) => `description_additional_${text}_profile_details`)),
  forEveryone,
);

/**
 * Takes the gender first and the partner flag second, the reverse of ReligiousPractice.
 */
const feelings = attributeTable(
  [
    { id: 1, name: 'description_additional_14_profile_details', gender: 1 },
    { id: 1, name: 'description_additional_21_profile_details', gender: 2 },
    { id: 2, name: 'description_additional_15_profile_details' },
    { id: 3, name: 'description_additional_16_profile_details', gender: 1 },
    { id: 3, name: 'description_additional_40_profile_details', gender: 2 },
  ],
  (gender?: Entity, partner = false) => ({ gender, myself: !partner }),
);
export const FeelPartnerHasChildren = {
  ...feelings,
  // An unknown side gives an empty list instead of rows for no particular gender.
  getAllByGender: (side?: Entity, partner?: boolean) =>
    side ? feelings.getAll([], side, partner) : [],
};

const childrenTogether = attributeTable(listed('yes', 'no'), byPartner);
export const HasChildWithPartner = {
  ...childrenTogether,
  // Takes the partner flag first, where the table's own getAll takes the excluded ids.
  getAll: (partner?: boolean) => childrenTogether.getAll([], partner),
};

export const AcceptingMyChildren = attributeTable(
  listed('must_accept_my_children', 'does_not_matter_to_me'),
  forEveryone,
);

export const Aim = formTable(numbered('aim_#_pid', [1, 2, 3, 4]));

/**
 * Ids follow the place in the list, from the earliest wedding to the latest, so the order is part
 * of the saved data.
 */
export const WeddingProject = attributeTable(
  listed(
    'wedding_project_earliest',
    'wedding_project_one_to_two',
    'wedding_project_three_to_four',
    'wedding_project_more_four',
  ),
  forEveryone,
);

/** Whether one would move to live with the partner. */
const moving = attributeTable(
  [
    { id: 1, name: 'i_am_ready_to_move_male', gender: 1, myself: true },
    { id: 1, name: 'i_am_ready_to_move', gender: 2, myself: true },
    { id: 1, name: 'he_is_ready_to_move', gender: 1, myself: false },
    { id: 1, name: 'she_is_ready_to_move', gender: 2, myself: false },
    { id: 2, name: 'ready_to_discuss_a_possible_move' },
    { id: 3, name: 'not_ready_to_move_male', gender: 1, myself: true },
    { id: 3, name: 'not_ready_to_move_female', gender: 2, myself: true },
    { id: 3, name: 'ready_or_not_to_move_it_doesnt_matter', myself: false },
  ],
  (gender?: Entity, myself: boolean = true) => ({ gender, myself }),
);
export const ReadyMarry = {
  ...moving,
  // Reorders the arguments for the table. `getAllbyOption(false, [2], 1)` gives
  // he_is_ready_to_move and ready_or_not_to_move_it_doesnt_matter.
  getAllbyOption: (myself: boolean, excluded?: number[], side?: Entity) =>
    moving.getAll(excluded, side, myself),
};

/** A religious marriage without a civil one. */
export const FamilyNonMarriage = attributeTable(
  listed('absolute_for', 'against', 'does_not_matter_to_me'),
  forEveryone,
);

export const FamilyEconomic = attributeTable(
  numbered('family_economic_#_pid', [1, 2, 3]),
  forEveryone,
);

/**
 * Read for the member's own answer, while the wish under the same server key is read from WifeJob.
 * Id 3 is work_after_marrage_3_pid here and work_after_marrage_5_pid there.
 */
export const WorkAfterMarriage = attributeTable(
  numbered('work_after_marrage_#_pid', [1, 2, 3]),
  forEveryone,
);

/** What a man wishes for his wife's working life. A search counts 3 as religious. */
export const WifeJob = attributeTable(
  [
    { id: 7, name: 'work_after_marrage_7_pid' },
    { id: 3, name: 'work_after_marrage_5_pid' },
    { id: 6, name: 'work_after_marrage_6_pid' },
    { id: 4, name: 'work_after_marrage_4_pid' },
  ],
  forEveryone,
);
