import { act, render, screen } from '@testing-library/react-native';
import { reloadAppAsync } from 'expo';
import { Text } from 'react-native';

import { restartApp, useRestart } from '.';

jest.mock('expo', () => ({ reloadAppAsync: jest.fn() }));

test('by the time the system starts the app anew, nothing is drawn that could still move', () => {
  const App = () => (useRestart() ? null : <Text>A waving button</Text>);
  const { unmount } = render(<App />);
  jest.mocked(reloadAppAsync).mockImplementation(async () => expect(screen.toJSON()).toBeNull());
  act(restartApp);
  act(restartApp);
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);

  unmount();
  restartApp();
  expect(reloadAppAsync).toHaveBeenCalledTimes(2);
});
