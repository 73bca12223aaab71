import {
  FamilyEconomic,
  FamilyNonMarriage,
  FirstDatingFantasy,
  Pilgrimage,
  ReligiousPractice,
  Sect,
  Veil,
  WifeJob,
  WorkAfterMarriage,
} from '@dmrdev/valtry';
import { getConversionOptions } from '@/app/components/fields/choices/conversion';
import { isSelvane } from '@/app/constants/brand';
import * as icons from '@/app/icons/attributes';

import type { Fields } from './types';
import { hisOrHer, ICON, SEVERAL, waitingButton } from './wording';

const NOT_PRACTISING = 8;
const NO_VEIL = 0;

const TILES = { type: 'CheckBox', titleScreen: 'hobby_10_pid', primaryBtnTitle: 'save' } as const;

export const faithFields = {
  convertReligion: {
    icon: <icons.IconConvertMyProfile {...ICON} />,
    me: ({ entity, isMan }) => ({
      ...TILES,
      label: isMan ? 'description_edit_19_my_profile' : 'i_am_muslim',
      data: getConversionOptions(entity),
      bottomOption: undefined,
    }),
    you: ({ partner, isMan }) => ({
      ...TILES,
      label: isMan ? 'description_edit_22_my_profile' : 'description_edit_23_my_profile',
      data: getConversionOptions(partner, 48),
      bottomOption: waitingButton('save'),
    }),
  },
  sect: {
    icon: <icons.IconSectEditProfile {...ICON} />,
    me: () =>
      isSelvane && {
        label: 'my_current_religious',
        titleScreen: 'title_1_religious_current',
        data: Sect.getAll([99, 6]),
      },
    you: (asked) =>
      isSelvane && {
        label: hisOrHer(asked, 'title_1_religious_current', 'title_2_muslim_religious_movement'),
        titleScreen: 'title_1_religious_current',
        title: 'title_2_muslim_religious_movement',
        data: Sect.getAll([99, 6]),
      },
  },
  religious_practice: {
    icon: <icons.IconReligiousPractice {...ICON} />,
    me: ({ entity }) => ({
      ...SEVERAL,
      label: 'religious_practice_title',
      titleScreen: 'description_edit_20_my_profile',
      title: 'description_additional_42_profile_details',
      data: ReligiousPractice.getAll([99], false, entity),
      forceChangeValue: NOT_PRACTISING,
      exclusiveIds: [4, 6, NOT_PRACTISING],
    }),
    you: (asked) => ({
      ...SEVERAL,
      label: hisOrHer(asked, 'description_edit_20_my_profile', 'description_edit_25_my_profile'),
      titleScreen: 'description_edit_20_my_profile',
      title: 'description_edit_25_my_profile',
      data: ReligiousPractice.getAll([99], true),
      forceChangeValue: NOT_PRACTISING,
    }),
  },
  pilgrimage: {
    icon: <icons.IconPilgrimageMyProfile {...ICON} iconYou />,
    me: () => ({
      label: 'description_edit_122_my_profile',
      titleScreen: 'hajj_umrah_title',
      data: Pilgrimage.getAll([99]),
    }),
    you: () => ({
      ...SEVERAL,
      label: 'description_edit_63_my_profile',
      titleScreen: 'hajj_umrah_title',
      data: Pilgrimage.getAll([99], true),
    }),
  },
  think_family_non_marriage: {
    icon: <icons.IconThinkFamilyNonMarriage {...ICON} />,
    me: () => ({
      label: 'description_edit_90_my_profile',
      titleScreen: 'family_non_marriage_title',
      data: FamilyNonMarriage.getAll([99]),
    }),
    you: () => ({
      label: 'description_edit_90_my_profile_criteria',
      titleScreen: 'family_non_marriage_title',
      title: 'description_edit_90_my_profile',
      data: FamilyNonMarriage.getAll([99]),
    }),
  },
  veil: {
    icon: <icons.IconVeilMyProfile {...ICON} />,
    me: ({ isMan }) => !isMan && { label: 'i_wear', titleScreen: 'veil', data: Veil.getAll([99]) },
    you: ({ isMan }) =>
      isMan && {
        ...SEVERAL,
        label: 'door',
        titleScreen: 'veil',
        title: 'veil_title',
        data: Veil.getAll([99, 88], false),
        forceChangeValue: NO_VEIL,
      },
  },
  think_family_economics: {
    icon: <icons.IconFirstDateFantasy {...ICON} />,
    me: ({ isMan }) =>
      isMan && {
        label: 'think_of_family_economic',
        titleScreen: 'financial_expense',
        data: FamilyEconomic.getAll([99]),
      },
  },
  first_dating_fantasy: {
    icon: <icons.IconFirstDateFantasy {...ICON} />,
    me: ({ isMan }) =>
      !isMan && {
        label: 'description_edit_91_my_profile',
        titleScreen: 'first_date',
        title: 'first_dating_fantasy_title',
        data: FirstDatingFantasy.getAll([99]),
      },
  },
  work_after_marriage: {
    icon: <icons.IconJobMyProfile {...ICON} isEditMyProfile />,
    me: ({ isMan }) =>
      !isMan && {
        label: 'description_edit_92_my_profile',
        titleScreen: 'work',
        data: WorkAfterMarriage.getAll([99]),
      },
    you: ({ isMan }) =>
      isMan && {
        label: 'description_edit_123_my_profile',
        titleScreen: 'description_edit_124_my_profile',
        title: 'description_edit_94_my_profile',
        data: WifeJob.getAll([99]),
      },
  },
} satisfies Fields;
