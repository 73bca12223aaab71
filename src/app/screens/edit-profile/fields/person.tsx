import {
  Alcohol,
  Body,
  Degree,
  EatHalal,
  MAX_AGE,
  MAX_TALL,
  MIN_AGE,
  MIN_TALL,
  Smoke,
} from '@dmrdev/valtry';
import * as icons from '@/app/icons/attributes';
import { IconBody } from '@/app/icons/boxed';

import type { Fields } from './types';
import { hisOrHer, ICON, SEVERAL } from './wording';

const HEIGHTS = { type: 'Range', min: MIN_TALL, max: MAX_TALL, titleScreen: 'height' } as const;

export const personFields = {
  age: {
    read: ({ ageMin, ageMax }) => (ageMin && ageMax ? [ageMin, ageMax] : null),
    icon: <icons.IconHalfHeart {...ICON} />,
    you: (asked) => ({
      type: 'Range',
      label: hisOrHer(asked, 'description_edit_35_my_profile'),
      titleScreen: 'age',
      title: 'his_age',
      subTitle: 'select_the_age_range_you_are_looking_for_your_partner',
      min: MIN_AGE,
      max: MAX_AGE,
      unit: asked.getDico('years_old'),
      isSimplerRangeSlider: true,
    }),
  },
  degree: {
    icon: <icons.IconLevelStudy {...ICON} isEditCriterial />,
    me: () => ({
      label: 'description_additional_7_profile_details',
      titleScreen: 'studies',
      data: Degree.getAllForMyProfil(),
    }),
    you: (asked) => ({
      ...SEVERAL,
      label: hisOrHer(asked, 'description_edit_32_my_profile', 'level_of_education'),
      titleScreen: 'studies',
      title: 'description_edit_32_my_profile',
      data: Degree.getAllForMyProfil(),
    }),
  },
  body: {
    icon: <IconBody {...ICON} isIconEdit />,
    me: ({ entity }) => ({
      label: 'description_edit_4_my_profile',
      titleScreen: 'corpulence',
      title: 'i_am',
      data: Body.getAll([99], entity),
    }),
  },
  tall: {
    read: ({ tall, rangeTall }, whom) =>
      whom === 'me' ? tall : rangeTall?.max ? [rangeTall.min || 0, rangeTall.max] : null,
    icon: <icons.IconTallMyProfile {...ICON} />,
    me: ({ lengthUnit }) => ({
      ...HEIGHTS,
      label: 'description_additional_6_profile_details',
      unit: lengthUnit,
      initialValue: [160],
      isSingle: true,
      isVertical: true,
      fieldTestID: 'field-height',
      // A height can't be kept private: the button only closes.
      bottomOption: undefined,
    }),
    you: (asked) => ({
      ...HEIGHTS,
      label: hisOrHer(asked, 'her_size', 'description_edit_height_my_profile'),
      title: 'her_size',
      subTitle: 'choose_the_size_you_prefer_for_your_partner',
      unit: asked.lengthUnit,
      isSimplerRangeSlider: true,
    }),
  },
  smoke: {
    icon: <icons.IconSmokeMyProfile {...ICON} isIconEdit />,
    me: () => ({
      label: 'my_relationship_with_tobacco',
      titleScreen: 'smoking',
      data: Smoke.getAllbyOption(true, [99]),
    }),
    you: () => ({
      type: 'Switch',
      label: 'smoking',
      subLabel: 'only_people_who_do_not_smoke',
      data: Smoke.getAllbyOption(false, [99]),
      valueOnSwitch: 4,
    }),
  },
  alcohol: {
    icon: <icons.IconAlcoholMyProfile {...ICON} />,
    me: () => ({
      label: 'description_edit_55_my_profile',
      titleScreen: 'title_alcohol',
      data: Alcohol.getAll([99]),
    }),
    you: () => ({
      type: 'Switch',
      label: 'alcohol_consumption',
      subLabel: 'only_people_not_consuming_alcohol_are_displayed',
      data: Alcohol.getAll([99], true),
      valueOnSwitch: 1,
    }),
  },
  eatHalal: {
    icon: <icons.IconEatHalalMyProfile {...ICON} isEditMyProfile />,
    me: () => ({
      label: 'description_edit_85_my_profile',
      titleScreen: 'description_edit_54_my_profile',
      data: EatHalal.getAll([99]),
    }),
    you: () => ({
      type: 'Switch',
      label: 'diet',
      subLabel: 'only_people_who_eat_halal_are_displayed',
      data: EatHalal.getAll([99], true),
      valueOnSwitch: 1,
    }),
  },
} satisfies Fields;
