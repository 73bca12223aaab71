/*
 * Checks that a press is reported only when it changes the choice.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { ListItemSelectCustom } from './ListItemSelectCustom';

test('only another choice is reported', () => {
  const onChange = jest.fn();
  render(
    <ListItemSelectCustom
      data={['Norway', 'Peru'].map((name) => ({ id: name, name }))}
      input={{ value: 'Peru', onChange }}
    />,
  );
  // Peru is already chosen and is pressed first, so a needless report would stand before Norway's.
  ['Peru', 'Norway'].forEach((name) => fireEvent.press(screen.getByText(name)));
  expect(onChange.mock.calls).toEqual([['Norway']]);
});
