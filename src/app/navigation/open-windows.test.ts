import { Alert } from 'react-native';

import { showDialog } from '@/platform/dialogs';

import { goBackInWindow, hasWindow } from './open-windows';

test('a dialog of the system counts as open until a button or the back key has closed it', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const isCovered: boolean[] = [];
  for (const close of [
    () => alert.mock.lastCall![2]![0].onPress!(),
    () => alert.mock.lastCall![3]!.onDismiss!(),
  ]) {
    const gone = showDialog('Network Error', '', [
      { text: 'OK', onPress: () => isCovered.push(hasWindow()) },
    ]);
    expect(hasWindow()).toBe(true);
    expect(goBackInWindow()).toBe(true);
    close();
    await gone;
    expect(hasWindow()).toBe(false);
  }
  // What the button does may open a screen.
  expect(isCovered).toEqual([false]);
});
