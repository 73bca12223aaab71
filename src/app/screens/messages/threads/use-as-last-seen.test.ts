/*
 * Renders the hook once and rerenders it with a new number at each change of focus.
 */
import { renderHook } from '@testing-library/react-native';

import { useAsLastSeen } from './use-as-last-seen';

/**
 * Jest lifts the mock above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}));

test('a covered screen keeps what it showed last, and has caught up when it is back', () => {
  const { result, rerender } = renderHook((value: number) => useAsLastSeen(value), {
    initialProps: 1,
  });
  const shown = [true, false, false, true].map((isFocused, i) => {
    mockIsFocused = isFocused;
    rerender(i + 2);
    return result.current;
  });
  expect(shown).toEqual([2, 2, 2, 5]);
});
