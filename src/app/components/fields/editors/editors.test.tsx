/*
 * Tests the chip list editor by pressing through its row and page, and the two plain functions
 * that shape a choice for the server and put a range into words.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { closeWindows } from '@/app/navigation/open-windows';
import { renderInApp } from '@/app/testing/render-in-app';

import type { Option } from '../choices/choosing';
import { ChipListModal } from './choice-editors';
import { rangeText } from './row-text';
import { shapeChoice } from './saving';

const data = ['Chess', 'Judo', 'Golf'].map((name, i) => ({ id: i + 1, name }));
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));

test('only a confirmed choice is saved: once, whole, and in the order of the options', async () => {
  const onChange = jest.fn();
  let deliver!: (options: Option[]) => void;
  function Field() {
    const [options, setOptions] = useState<Option[]>([]);
    deliver = setOptions;
    // '3' is a text while the option's id is a number, and 77 matches no option: the first must be
    // kept, the second dropped.
    const input = { name: 'hobbies', value: ['3', 77], onChange };
    return <ChipListModal data={options} fieldTestID="row" input={input} multiple />;
  }
  renderInApp(<Field />);

  press('row');
  expect(screen.queryByTestId('continue-button')).toBeNull();
  act(() => deliver(data));
  press('chip-item-1');
  press('continue-button');
  // The second press hits a page that is already closing and must not save again.
  press('continue-button');

  // Judo is chosen but the window closes before the button is pressed, so nothing more is saved
  // and one call with [1, 3] remains.
  press('row');
  press('chip-item-2');
  await act(closeWindows);
  press('continue-button');
  expect(onChange.mock.calls).toEqual([[[1, 3]]]);
});

// Only the first id decides: [99] goes alone, but [5, 99] stays a list.
test.each([
  ['hobbies', [99], 99],
  ['hobbies', [5, 99], [5, 99]],
  ['origin', [888], 888],
  ['origin', [88, 7], [88, 7]],
  ['marital', 2, 2],
])('%s as %j is sent as %j', (name, value, sent) => {
  expect(shapeChoice(name, value)).toEqual(sent);
});

// Equal ends are written once, and a zero leaves the whole range without a text.
test.each([
  [[175], 'both', "1m75 (5'9'')"],
  [[150, 180], 'feet', "4'11'' - 5'11''"],
  [[25, 40], 'years', '25 - 40 years'],
  [[30, 30], 'years', '30 years'],
  [[0, 180], 'meter', ''],
])('%j in %s reads "%s"', (values, unit, text) => {
  expect(rangeText(values, unit)).toBe(text);
});
