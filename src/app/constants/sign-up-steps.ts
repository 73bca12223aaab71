/** A step whose next one depends on the answer. */
interface Branch {
  [answer: number]: string;
  default?: string;
  /** For members of the second brand who gave an answer. */
  isSelvane?: string;
  /** Any of these answers, wherever it stands in a list, leads where the first one does. */
  priority?: readonly number[];
}

type StepGraph = Readonly<Record<string, string | Branch>>;

const FIRST_STEPS: StepGraph = {
  EntityForm: 'AddFirstnameSpecial',
  AddFirstnameSpecial: 'BirthdayForm',
  BirthdayForm: 'OriginForm',
  OriginForm: 'FromForm',
  FromForm: 'CityForm',
  CityForm: 'GoogleApplePage',
  GoogleApplePage: 'AddPhoto',
  AddPhoto: 'WelcomeScreen',
  WelcomeScreen: 'Wedding',
  Wedding: 'MaritalForm',
  MaritalForm: {
    1: 'FeelPartnerHasChildren',
    99: 'FeelPartnerHasChildren',
    default: 'EnfantsForm',
  },
  EnfantsForm: {
    0: 'FeelPartnerHasChildren',
    99: 'FeelPartnerHasChildren',
    default: 'ChildrenAge',
  },
  ChildrenAge: 'FeelPartnerHasChildren',
  FeelPartnerHasChildren: 'HasChildWithPartner',
  HasChildWithPartner: 'TallForm',
  TallForm: 'DegreeForm',
  DegreeForm: 'ConvertReligionForm',
  ConvertReligionForm: { isSelvane: 'SectForm', default: 'ReligiousPracticeForm' },
  SectForm: 'ReligiousPracticeForm',
  ReligiousPracticeForm: {
    1: 'FamilyNonMarriageForm',
    2: 'PartnerPracticeSalatForm',
    3: 'PartnerPracticeSalatForm',
    4: 'PartnerPracticeSalatForm',
    6: 'FamilyNonMarriageForm',
    7: 'FamilyNonMarriageForm',
    8: 'Summary',
    priority: [2, 3, 4],
    default: 'PilgrimageForm',
  },
  PartnerPracticeSalatForm: 'PilgrimageForm',
};

const LAST_STEPS: StepGraph = {
  FamilyNonMarriageForm: 'Summary',
  Summary: 'SuccessSummary',
  // The answer is whether the face is verified.
  SuccessSummary: { 0: 'VerificationLiveness', 1: 'FinishRegistration' },
  VerificationLiveness: 'FinishRegistration',
};

/** Which step of the sign-up follows which. The order of the keys is that of the progress bar. */
export const MALE_STEP_UPDATE_MY_PROFILE: StepGraph = {
  ...FIRST_STEPS,
  PilgrimageForm: 'FamilyEconomicForm',
  FamilyEconomicForm: 'FamilyNonMarriageForm',
  ...LAST_STEPS,
};

export const FEMALE_STEP_UPDATE_MY_PROFILE: StepGraph = {
  ...FIRST_STEPS,
  PilgrimageForm: 'FirstDateFantasyForm',
  FirstDateFantasyForm: 'VeilForm',
  VeilForm: 'FamilyNonMarriageForm',
  ...LAST_STEPS,
};

type Answer = number | string | readonly number[] | null;

interface StepOptions {
  isMale?: boolean;
  isSelvane?: boolean;
  /** The answer just given. */
  value?: Answer;
}

/** The next step: the empty text after an unknown one, nothing where no answer leads on. */
export function getNextStep(
  step: string,
  { isMale, isSelvane, value }: StepOptions = {},
): string | undefined {
  const next = (isMale ? MALE_STEP_UPDATE_MY_PROFILE : FEMALE_STEP_UPDATE_MY_PROFILE)[step] ?? '';
  if (typeof next === 'string') return next;
  if (!value && value !== 0) return next.default;
  if (isSelvane && next.isSelvane) return next.isSelvane;

  const answers = [value].flat().map(Number);
  const isPrior = next.priority?.some((answer) => answers.includes(answer));
  const leading = isPrior ? next.priority?.[0] : answers.find((answer) => next[answer]);
  return leading === undefined ? next.default : next[leading];
}

/** How far along a step is, from 0 to 1. */
export function getValueProcessStep(step: string, gender = 1): number {
  const steps = Object.keys(
    gender === 1 ? MALE_STEP_UPDATE_MY_PROFILE : FEMALE_STEP_UPDATE_MY_PROFILE,
  );
  const position = Math.max(steps.indexOf(step), 0) + 1;
  return Math.floor((position * 100) / steps.length) / 100;
}

const OLDER_STEPS = [
  'ENTITY_FORM',
  'BIRTHDAY_FORM',
  'ORIGIN_FORM',
  'FROM_FORM',
  'FIRSTNAME_FORM',
  'SIGNUP_FORM',
  'UPLOAD_PHOTO_RULES',
  'UPLOAD_PHOTO',
  'ALMOST_DONE',
  'SITUATION_FAMILY',
  'HAS_CHILDREN',
  'CONVERT_RELIGION',
  'RELIGIOUS',
  'SECT',
  'DEGREE',
  'AIM_USING_APP',
  'TALL',
] as const;

/** The steps by which the share of a sign-up that is done is told. */
export const StepScreenRegister = Object.fromEntries(OLDER_STEPS.map((step) => [step, step])) as {
  [Step in (typeof OLDER_STEPS)[number]]: Step;
};
