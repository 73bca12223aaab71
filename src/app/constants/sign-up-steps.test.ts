/*
 * Checks the walk through the sign-up graph and the share of it that is done, for the male and the
 * female order of steps.
 */
import { getNextStep, getValueProcessStep } from './sign-up-steps';

// In [6, 3] the prior answer 3 wins over the earlier 6; in [5, 7, 1] the 5 has no entry, so 7
// leads.
it.each([
  ['EnfantsForm', { value: 0 }, 'FeelPartnerHasChildren'],
  ['EnfantsForm', {}, 'ChildrenAge'],
  ['MaritalForm', { value: [99] }, 'FeelPartnerHasChildren'],
  ['MaritalForm', { value: 3 }, 'EnfantsForm'],
  ['ConvertReligionForm', { isSelvane: true, value: 0 }, 'SectForm'],
  ['ConvertReligionForm', { isSelvane: true }, 'ReligiousPracticeForm'],
  ['ConvertReligionForm', { value: 1 }, 'ReligiousPracticeForm'],
  ['ReligiousPracticeForm', { value: [6, 3] }, 'PartnerPracticeSalatForm'],
  ['ReligiousPracticeForm', { value: [5, 7, 1] }, 'FamilyNonMarriageForm'],
  ['ReligiousPracticeForm', { value: [8] }, 'Summary'],
  ['ReligiousPracticeForm', { value: [] }, 'PilgrimageForm'],
  ['PilgrimageForm', { isMale: true }, 'FamilyEconomicForm'],
  ['PilgrimageForm', {}, 'FirstDateFantasyForm'],
  ['FamilyEconomicForm', {}, ''],
  ['SuccessSummary', { value: 0 }, 'VerificationLiveness'],
  ['SuccessSummary', { value: 2 }, undefined],
])('%s with %j leads to %s', (step, options, next) => {
  expect(getNextStep(step, options)).toBe(next);
});

it('tells how far along a step is', () => {
  const men = [
    'EntityForm',
    'MaritalForm',
    'FamilyEconomicForm',
    'VerificationLiveness',
    'VeilForm',
  ];
  // The male graph has 27 steps: MaritalForm is the 11th, and 11/27 is cut to 0.4; VeilForm isn't
  // among them and counts as the first.
  expect(men.map((step) => getValueProcessStep(step))).toEqual([0.03, 0.4, 0.85, 1, 0.03]);
  expect(getValueProcessStep('VeilForm', 2)).toBe(0.85);
});
