import { CharacterTraits, Interests, SportActivity } from '@dmrdev/valtry';
import { MissingList } from '@/app/components/failure/MissingList';
import { VALUE_KEEP_ON_MYSELF } from '@/app/constants/tables';
import {
  formatLanguageData,
  formatOriginData,
  US_AFRICAN_ORIGIN,
  VALUE_KEEP_ON_MYSELF_ORIGIN as KEPT,
  VALUE_NO_MATTER_ORIGIN as ANY,
} from '@/app/helpers/origins';
import * as icons from '@/app/icons/attributes';

import type { Fields } from './types';
import { hisOrHer, ICON, waitingButton } from './wording';

const LONG_LIST = {
  multiple: true,
  canSearch: true,
  isShowSelected: true,
  subTitle: 'you_can_choose_up_to',
  bottomOption: waitingButton('to_register'),
};
const LANGUAGES = {
  ...LONG_LIST,
  titleScreen: 'language',
  maxChoice: 6,
  placeholderSearch: 'search_for_a_language',
  textHighlight: 'most_popular_languages',
  missing: <MissingList name="languages" />,
};
const ORIGINS = {
  ...LONG_LIST,
  titleScreen: 'origins',
  maxChoice: 4,
  placeholderSearch: 'search_country',
  textHighlight: 'most_popular_origins',
  missing: <MissingList name="origins" />,
  isFlagItem: true,
  isImageItem: true,
};
const CHIPS = { type: 'ChipList', multiple: true, maxChoice: 3, subTitle: 'choose_up_to' } as const;

export const backgroundFields = {
  languages: {
    icon: <icons.IconLanguageGlobal {...ICON} isEditMyProfile />,
    me: ({ languages, countryCode }) => ({
      ...LANGUAGES,
      label: 'description_edit_6_my_profile',
      data: formatLanguageData(languages, { countryCode, ignoreIds: [ANY] }),
      forceChangeValue: KEPT,
    }),
    you: ({ languages, countryCode }) => ({
      ...LANGUAGES,
      label: 'description_edit_40_my_profile',
      title: 'description_edit_120_my_profile',
      data: formatLanguageData(languages, { countryCode, ignoreIds: [KEPT] }),
      forceChangeValue: ANY,
    }),
  },
  origin: {
    icon: <icons.IconOriginMyProfile {...ICON} isEditMyProfile />,
    me: ({ origins, countryCode }) => ({
      ...ORIGINS,
      label: 'my_origins_are',
      title: 'my_origins',
      data: formatOriginData(origins, {
        countryCode,
        ignoreIds: [ANY],
        ignoreCodes: countryCode === 'US' ? [] : [US_AFRICAN_ORIGIN],
        section: true,
      }),
      forceChangeValue: KEPT,
    }),
    you: ({ origins, countryCode, ...asked }) => ({
      ...ORIGINS,
      label: hisOrHer(asked, 'description_edit_36_my_profile'),
      title: 'his_origins',
      data: formatOriginData(origins, { countryCode, ignoreIds: [KEPT], section: true }),
      forceChangeValue: ANY,
    }),
  },
  interests: {
    icon: <icons.IconBookEditProfile {...ICON} />,
    me: () => ({
      ...CHIPS,
      label: 'description_edit_8_my_profile',
      titleScreen: 'hobbies',
      title: 'my_interests',
      data: Interests.getAll([99]),
    }),
    you: (asked) => ({
      ...CHIPS,
      label: hisOrHer(asked, 'description_edit_42_my_profile'),
      titleScreen: 'hobbies',
      title: 'description_edit_109_my_profile',
      data: Interests.getAll([99]),
    }),
  },
  hobbies: {
    icon: <icons.IconSportyMyProfile {...ICON} />,
    me: () => ({
      ...CHIPS,
      label: 'description_edit_5_my_profile',
      titleScreen: 'hobby_28_pid',
      title: 'i_practice_sport',
      subTitle: 'if_yes_choose_up_to',
      data: SportActivity.getAllbyOption(true, [99]),
      bottomOption: { id: VALUE_KEEP_ON_MYSELF, title: 'no_sports' },
      textKeepMySelf: 'no_sports',
    }),
    you: () => ({
      label: 'hobby_28_pid',
      titleScreen: 'hobby_28_pid',
      title: 'description_edit_112_my_profile',
      data: SportActivity.getAllbyOption(false, [99]),
    }),
  },
  character_traits: {
    icon: <icons.IconSmileBox {...ICON} isIconEdit />,
    me: () => ({
      ...CHIPS,
      label: 'description_edit_7_my_profile',
      titleScreen: 'personality',
      title: 'description_edit_119_my_profile',
      data: CharacterTraits.getAll([99]),
    }),
    you: (asked) => ({
      ...CHIPS,
      label: hisOrHer(asked, 'description_edit_41_my_profile'),
      titleScreen: 'personality',
      title: 'description_edit_110_my_profile',
      subTitle: 'description_edit_111_my_profile',
      data: CharacterTraits.getAll([99]),
      maxChoice: 1,
    }),
  },
} satisfies Fields;
