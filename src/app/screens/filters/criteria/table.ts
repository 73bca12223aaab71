/*
 * Defines which wishes a search can take over, each with its icon and wording. The order of the
 * keys matters: the chips are laid out by it, and the builder of the entries cuts the list at
 * marital to place the groups. A criterion may carry a second wording for the card, where the
 * content can be less complete than in the profile. RANGES names the keys whose content has a min
 * and a max, which other code must not treat as answers with ids.
 */
import type { Range } from '@dmrdev/valtry';
import { convertDistance } from '@/app/helpers/units';
import type { WishKey } from '@/app/screens/edit-profile/fields/table';

import type { Reader } from './rows';
import {
  after,
  bySide,
  height,
  inside,
  names,
  range,
  someoneWho,
  text,
  under,
  when,
  type Wording,
} from './wording';

/**
 * Both wordings get the same kind of content: rows with id and name, or a range for the keys in
 * RANGES.
 */
interface Criterion {
  icon: string;
  label: Wording;
  /** On the card of a search, where that says it in other words. */
  onCard?: Wording;
}

/**
 * Shared by the chip and the card of hasChild. The ids are tested in order, 88 and then 0;
 * anything else reads as has_child.
 */
const children = when(
  88,
  text('children_yes_no_criteria_preview_profile'),
  when(0, someoneWho('children_no_criteria'), someoneWho('has_child')),
);

/** All that a search can take over from the wishes for a partner, in the order of the chips. */
export const CRITERIA: Record<WishKey, Criterion> = {
  age: {
    icon: '🎂',
    label: range(),
    onCard(ages, { getDico }) {
      const { min, max } = ages as Range;
      // Needs both ends. Ages 25 to 35 fill the sentence with 25 and 35, while a missing end or a
      // 0 leaves just the general word for age.
      return min && max ? getDico('you_age', { ageMin: min, ageMax: max }) : getDico('age');
    },
  },
  profession: { icon: '💼', label: names },
  degree: { icon: '🎓', label: after('description_edit_32_my_profile') },
  tall: {
    icon: '📏',
    label: bySide(
      height('description_edit_height_my_profile_for_the_women'),
      height('description_edit_height_my_profile_for_the_man'),
    ),
    onCard(heights, { getDico, lengthUnit }) {
      const { min, max } = heights as Range;
      // Both ends are converted to the reader's unit before the sentence is chosen, so a missing
      // end reaches convertDistance too.
      const [from, to] = [min, max].map((one) => convertDistance(one, lengthUnit));
      // The sentence is chosen by the stored ends and not by the converted ones, so the result of
      // the conversion cannot change which key is used.
      return getDico(min && max ? 'between_and' : 'height', { min: from, max: to, unit: '' });
    },
  },
  smoke: {
    icon: '🚬',
    label: when(
      4,
      text('if_the_person_smokes_i_would_be_against_it'),
      text('if_the_person_smokes_i_dont_care'),
    ),
  },
  alcohol: {
    icon: '🍷',
    label: when(
      1,
      text('if_the_person_drinks_alcohol_i_would_be_against_it'),
      text('if_the_person_drinks_alcohol_i_dont_care'),
    ),
  },
  eatHalal: {
    icon: '🍽️',
    label: when(
      1,
      text('if_people_dont_eat_halal_i_would_be_against_it'),
      text('if_the_person_doesnt_eat_halal_i_dont_care'),
    ),
  },
  marital: { icon: '❤️', label: names, onCard: after('marital_status_1') },
  hasChild: {
    icon: '👶🏽',
    label: children,
    // Words each row separately, whereas the chip picks one sentence for the whole list. Rows with
    // ids 0 and 1 give two sentences here, joined by a comma, but the chip says only
    // children_no_criteria, because the list holds 0. The content must be an array, as map is
    // called on it directly.
    onCard: (rows, reader) => (rows as unknown[]).map((row) => children(row, reader)).join(', '),
  },
  accepting_my_children: {
    icon: '🤝',
    label: text('must_accept_my_children'),
    onCard: when(1, text('i_am_looking_for_someone_who_will_accept_my_children'), names),
  },
  readyMarry: {
    icon: '🏠',
    label: when(
      1,
      bySide(text('must_be_willing_to_relocate_woman'), text('must_be_willing_to_relocate')),
      text('ready_or_not_to_move_it_doesnt_matter'),
    ),
    onCard: when(1, text('i_am_looking_for_someone_who_is_willing_to_relocate'), names),
  },
  weddingProject: { icon: '💍', label: after('description_edit_29_my_profile') },
  has_child_with_partner: {
    icon: '👨‍👩‍👧',
    label: when(1, text('shall_child'), text('wants_children_or_not_it_doesnt_matter')),
    onCard: when(1, text('ready_to_have_children'), text('who_doesnt_want_more_children')),
  },
  convertReligion: {
    icon: '🕌',
    label: bySide(after('description_edit_23_my_profile'), after('description_edit_22_my_profile')),
  },
  sect: { icon: '🌙', label: names },
  religious_practice: {
    icon: '🙏',
    label: when(
      8,
      text('answer_no_religious_practice_criteria'),
      after('your_religious_practice_title'),
    ),
  },
  pilgrimage: { icon: '🕋', label: after('answer_pilgrimage_criteria') },
  work_after_marriage: {
    icon: '💼',
    label: after('description_edit_123_my_profile'),
    onCard: inside('description_edit_105_my_profile'),
  },
  think_family_non_marriage: { icon: '📜', label: inside('description_edit_103_my_criteria') },
  veil: {
    icon: '🧕',
    label: when(0, text('answer_no_veil_criteria'), after('answer_yes_veil_criteria')),
  },
  languages: {
    icon: '🗣️',
    label: under('description_edit_120_my_profile'),
    // With no rows, for instance when the reader's languages have not arrived, names gives an
    // empty text and the general word takes its place.
    onCard: (rows, reader) => names(rows, reader) || reader.getDico('language'),
  },
  origin: { icon: '🌍', label: under('his_origins') },
  interests: { icon: '🎨', label: after('description_edit_109_my_profile') },
  hobbies: { icon: '🏋️', label: after('description_edit_112_my_profile') },
  character_traits: { icon: '🧑‍🤝‍🧑', label: after('description_edit_110_my_profile') },
};

/**
 * There is no fallback: a key outside the table throws. Narrow a plain string with isCriterion
 * first.
 */
export const getCriteriaLabel = (key: WishKey, content: unknown, reader: Reader) =>
  CRITERIA[key].label(content, reader);

/**
 * Looks at own keys only, so an inherited name such as toString is not taken for a criterion, as
 * it would be with the in operator.
 */
export const isCriterion = (key: string): key is WishKey => Object.hasOwn(CRITERIA, key);

/** Criteria whose value is a range, and no answer. */
export const RANGES = ['age', 'tall'];
