/*
 * Fixes which questions stand together on each side and in what order. The lists are constant;
 * putInOrder works on copies that already carry percentages, and may move the religion group up.
 * Titles serve both as dictionary keys and as the names by which that group and its neighbours are
 * found.
 */
import type { Whom } from '../fields/types';

export interface Group {
  /** Dictionary keys. */
  title: string;
  /** Stands in place of the percentage. */
  subTitle?: string;
  /**
   * Also the order of the rows on the screen.
   */
  keys: string[];
}

/**
 * putInOrder looks for these three titles and takes for granted that each is there: a list without
 * one would make it throw on reading a percentage.
 */
const MARITAL = 'marital';
const FUTURE = 'description_edit_79_my_profile';
const RELIGION = 'description_edit_20_my_profile';

/**
 * Both sides hold these same objects, so changing one in place would change it for the other side
 * too.
 */
const SHARED: Group[] = [
  {
    title: RELIGION,
    keys: [
      ...['convertReligion', 'sect', 'religious_practice', 'pilgrimage'],
      ...['think_family_non_marriage', 'veil', 'think_family_economics'],
      ...['first_dating_fantasy', 'work_after_marriage'],
    ],
  },
  { title: 'description_edit_80_my_profile', keys: ['languages', 'origin'] },
  { title: 'description_edit_81_my_profile', keys: ['interests', 'hobbies', 'character_traits'] },
];

const HABITS = ['smoke', 'alcohol', 'eatHalal'];

/** Which of these a member is asked stands in the table of fields. */
export const GROUPS: Record<Whom, Group[]> = {
  me: [
    {
      title: 'description_edit_72_my_profile',
      subTitle: 'description_edit_73_my_profile',
      keys: ['profileAnswer', 'summary'],
    },
    {
      title: 'description_edit_78_my_profile',
      keys: ['editName', 'birthday', 'location', 'degree', 'profession', 'body', 'tall', ...HABITS],
    },
    { title: MARITAL, keys: ['marital', 'hasChild', 'children_age', 'feel_partner_has_children'] },
    { title: FUTURE, keys: ['readyMarry', 'weddingProject', 'has_child_with_partner'] },
    ...SHARED,
  ],
  you: [
    { title: 'i_look_for', keys: ['age', 'degree', 'profession', 'tall', ...HABITS] },
    { title: MARITAL, keys: ['marital', 'hasChild', 'accepting_my_children'] },
    { title: FUTURE, keys: ['weddingProject', 'has_child_with_partner', 'readyMarry'] },
    ...SHARED,
  ],
};

/** Religion comes before family and plans when the member has said most about it. */
export function putInOrder<Shown extends Group & { percentage: number }>(groups: Shown[]) {
  const [marital, future, religion] = [MARITAL, FUTURE, RELIGION].map((title) =>
    groups.find((group) => group.title === title)!,
  );
  // Religion must be ahead of marital but may be level with future: 60 against 50 and 60 moves it,
  // 50 against 50 and 40 doesn't.
  if (religion.percentage <= marital.percentage || religion.percentage < future.percentage)
    return groups;
  // Taken out first and put back before marital, so that it appears once. The array passed in
  // stays as it was.
  const others = groups.filter((group) => group !== religion);
  return others.flatMap((group) => (group === marital ? [religion, marital] : [group]));
}
