import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Flatlist } from './Flatlist';
import { turnToSecond } from './ring';

test.each([
  ['ABCDE', 'C', 'BCDEA'],
  ['ABCDE', 'B', 'ABCDE'],
  ['ABCDE', 'A', 'EABCD'],
  ['BCDEA', 'E', 'DEABC'],
  ['ABC', 'X', 'ABC'],
  ['ABC', '', 'ABC'],
  ['A', 'A', 'A'],
  ['', 'A', ''],
])('the ring %s turns for %s to %s', (ids, chosen, turned) => {
  expect(turnToSecond([...ids], chosen).join('')).toBe(turned);
});

// The list draws its rest later, when the test is over.
beforeEach(() => void jest.useFakeTimers());

test('a list that fills later shows its beginning, and more at its end', () => {
  const draw = (length: number) => (
    <Flatlist
      data={Array.from({ length }, (_, id) => ({ id }))}
      initialNumToRender={99}
      renderItem={({ item }) => <Text>item {item.id}</Text>}
      testID="list"
    />
  );
  const { rerender } = render(draw(0));
  const count = () => screen.queryAllByText(/item/).length;
  const reachEnd = () => fireEvent(screen.getByTestId('list'), 'endReached');

  rerender(draw(35));
  const counts = [count()];
  for (let i = 0; i < 3; i++) {
    reachEnd();
    counts.push(count());
  }
  expect(counts).toEqual([10, 30, 35, 35]);
});
