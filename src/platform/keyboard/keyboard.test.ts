import { Keyboard, type TextInput } from 'react-native';

import { openKeyboard } from '.';

// Android asks for the keyboard only as a field gets the focus.
test.each([
  ['after the back key has closed it', false, ['blur', 'focus']],
  ['while it is open', true, ['focus']],
])('a field asks for the keyboard %s', (_, isOpen, expected) => {
  jest.spyOn(Keyboard, 'isVisible').mockReturnValue(isOpen);
  const calls: string[] = [];
  const note = (name: string) => () => void calls.push(name);
  openKeyboard({ blur: note('blur'), focus: note('focus') } as unknown as TextInput);
  expect(calls).toEqual(expected);
});
