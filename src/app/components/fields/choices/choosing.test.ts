/*
 * Runs the choosing rules through a table of single taps, for one answer and for several.
 */
import { choose, type Choice, type ChoiceRules } from './choosing';

const several = { multiple: true };
/**
 * 8 is in both rules; choose tests the lone answer first. Tapping 6 with [4, 1] drops 4 and adds 6
 * at the end, which gives [1, 6].
 */
const practice = { multiple: true, forceChangeValue: 8, exclusiveIds: [4, 6, 8] };
const origins = { multiple: true, forceChangeValue: 999, maxChoice: 2 };

// Each case has a name, the rules, the value before, the tapped id and the result. Undefined means
// no change; null or an empty list means the answer was taken back.
test.each<[string, ChoiceRules, Choice, number, Choice]>([
  ['one answer replaces another', {}, 1, 2, 2],
  ['the answer 0 is an answer', {}, '', 0, 0],
  ['the only answer stays', {}, '3', 3, undefined],
  ['unless it may go', { allowEmpty: true }, 3, 3, null],
  ['or is to be reported again', { skipIdCheck: true }, 3, 3, 3],
  ['the first of several', several, '', 3, [3]],
  ['ids are the same as digits', several, ['3', 4], 3, [4]],
  ['the last of several stays', several, [3], 3, undefined],
  ['unless it may go, too', { ...several, allowEmpty: true }, [3], 3, []],
  ['none beyond the limit', origins, [1, 2], 3, undefined],
  ['the lone answer replaces a full list', origins, [1, 2], 999, [999]],
  ['and gives way to any other', origins, [999], 12, [12]],
  ['also when it is 0', { ...several, forceChangeValue: 0 }, [0], 1, [1]],
  ['answers that exclude each other', practice, [4, 1], 6, [1, 6]],
  ['pass the limit', { ...practice, maxChoice: 2 }, [1, 2], 4, [1, 2, 4]],
])('%s', (_case, rules, value, tapped, expected) => {
  // toEqual compares lists by content and still tells null from undefined.
  expect(choose(value, tapped, rules)).toEqual(expected);
});
