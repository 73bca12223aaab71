import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { CardEntry } from './CardEntry';

const REFUSAL = 'Your card was declined.';

/** With the form that stands there after a refusal. */
function Payment({ country }: { country: string }) {
  const [error, setError] = useState(REFUSAL);
  const state = { error, setError, isBusy: false, isWaitingForIntent: false, pay: async () => {} };
  return <CardEntry {...state} country={country} label="Pay" />;
}

const type = (text: string) => fireEvent.changeText(screen.getByTestId('native-card'), text);

test("a phone's form says why the last card was refused, and keeps what is typed", () => {
  render(<Payment country="FR" />);
  screen.getByText(REFUSAL);
  type('4242424242424242 1249 123');
  expect(screen.queryByText(REFUSAL)).toBeNull();
  type('4242424242424242');
  // The profile came late.
  screen.rerender(<Payment country="GB" />);
  expect(screen.getByTestId('native-card').props.value).toBe('4242424242424242');
});
