import {
  Child,
  ChildrenAge,
  Degree,
  FamilyEconomic,
  FamilyNonMarriage,
  FeelPartnerHasChildren,
  FirstDatingFantasy,
  HasChildWithPartner,
  Marital,
  Pilgrimage,
  PracticeSalat,
  ReligiousPractice,
  Sect,
  Veil,
  WeddingProject,
  type Attribute,
  type Side,
} from '@dmrdev/valtry';
import type { ChoiceRules } from '@/app/components/fields/choices/choosing';
import type { RouteName } from '@/app/navigation/routes';

export interface Question {
  /** The server's name of the answer. */
  field: string;
  /** A dictionary key; or one for men and one for women. */
  title: string | [string, string];
  subTitle?: string;
  answers: (side: Side) => Attribute[];
  rules?: ChoiceRules;
  /** It is about the wished partner. */
  isYou?: boolean;
  /** Only women are asked, so their steps tell the progress. */
  isForWomen?: boolean;
}

/** The steps whose answers are rows of a list. */
export const QUESTIONS = {
  Wedding: {
    field: 'weddingProject',
    title: 'description_additional_1_profile_details',
    answers: () => WeddingProject.getAll(),
  },
  MaritalForm: {
    field: 'marital',
    title: 'description_edit_86_my_profile',
    answers: (side) => Marital.getAllByGenderWithoutSpecial(side),
  },
  EnfantsForm: {
    field: 'hasChild',
    title: 'i_have_children',
    answers: () => Child.getAllbyOptionsWithoutSpecial(false, true),
  },
  ChildrenAge: {
    field: 'children_age',
    title: 'description_additional_3_profile_details',
    answers: () => ChildrenAge.getAll(),
  },
  FeelPartnerHasChildren: {
    field: 'feel_partner_has_children',
    title: ['description_edit_99_my_profile', 'description_edit_100_my_profile'],
    answers: (side) => FeelPartnerHasChildren.getAllByGender(side),
  },
  HasChildWithPartner: {
    field: 'has_child_with_partner',
    title: 'description_edit_89_my_profile',
    answers: () => HasChildWithPartner.getAll(),
  },
  DegreeForm: {
    field: 'degree',
    title: 'description_additional_7_profile_details',
    answers: () => Degree.getAllForMyProfil(),
  },
  SectForm: { field: 'sect', title: 'my_current_religious', answers: () => Sect.getAll([99, 6]) },
  ReligiousPracticeForm: {
    field: 'religious_practice',
    title: 'description_additional_42_profile_details',
    subTitle: 'multiple_choices',
    answers: (side) => ReligiousPractice.getAll([99], false, side),
    rules: { multiple: true, forceChangeValue: 8, exclusiveIds: [4, 6, 8] },
  },
  PartnerPracticeSalatForm: {
    field: 'practiceSalat',
    title: [
      'description_additional_44_profile_details',
      'description_additional_43_profile_details',
    ],
    answers: () => PracticeSalat.getAll([99, 2, 88]),
    isYou: true,
  },
  PilgrimageForm: {
    field: 'pilgrimage',
    title: 'description_edit_122_my_profile',
    answers: () => Pilgrimage.getAll([99]),
  },
  FirstDateFantasyForm: {
    field: 'first_dating_fantasy',
    title: 'first_dating_fantasy_title',
    answers: () => FirstDatingFantasy.getAll([99]),
    isForWomen: true,
  },
  VeilForm: {
    field: 'veil',
    title: 'i_wear',
    answers: () => Veil.getAll([88, 99]),
    isForWomen: true,
  },
  FamilyEconomicForm: {
    field: 'think_family_economics',
    title: 'think_of_family_economic',
    answers: () => FamilyEconomic.getAll([99]),
  },
  FamilyNonMarriageForm: {
    field: 'think_family_non_marriage',
    title: 'description_additional_45_profile_details',
    answers: () => FamilyNonMarriage.getAll([99]),
  },
} satisfies Partial<Record<RouteName, Question>>;
