import { AxiosError, type AxiosResponse } from 'axios';

import { withAnswer } from './answers/answer-rules';
import { GROUPS, putInOrder } from './groups/groups';
import { readRefusal } from './profession/profession-rules';

test.each([
  [[50, 33, 60], true],
  [[50, 60, 60], true],
  [[60, 20, 60], false],
  [[10, 100, 50], false],
  [[0, 0, 0], false],
])('family, plans and religion at %j: religion first is %s', (middle, isFirst) => {
  const groups = GROUPS.me.map((group, i) => ({ ...group, i, percentage: middle[i - 2] ?? 0 }));
  const order = putInOrder(groups).map(({ i }) => i);
  expect(order).toEqual([0, 1, ...(isFirst ? [4, 2, 3] : [2, 3, 4]), 5, 6]);
});

test.each([
  ['takes the place of the one to be replaced', 5, 2, '1A 5X 3C'],
  ['to an answered question replaces no other', 3, 2, '1A 2B 3X'],
  ['else comes last', 5, undefined, '1A 2B 3C 5X'],
])('an answer %s', (_case, question_id, replaced, expected) => {
  const held = [...'ABCD'].map((content, i) => ({
    ...{ question_id: i + 1, content },
    // The server has given up the last question.
    question_sentence: content === 'D' ? '' : 'What …?',
  }));
  const sent = withAnswer(held, { question_id, content: 'X' }, replaced);
  expect(sent.map((answer) => answer.question_id + answer.content).join(' ')).toBe(expected);
});

test.each([
  ['your_profession_is_incorrect_or_too_long', 'profession_incorrect_or_too_long'],
  ['internal_server_error', 'error_try_again'],
  ['another_key_2', 'another_key_2'],
  ['Duplicate entry for key', 'error_try_again'],
  [undefined, 'error_try_again'],
])('a profession refused with %s shows %s', (message, shown) => {
  const response = { data: { message } } as AxiosResponse;
  expect(readRefusal(new AxiosError('', '', undefined, undefined, response))).toBe(shown);
});
