/*
 * Opens the legal screens in the running app as a signed-in member and looks for a text in each,
 * then checks that leaving the pause terms reports back.
 */
import { act } from '@testing-library/react-native';

import { find, findText, openApp, press, until } from '@/app/testing/phone';

test('a member reads the legal texts, and finds back to the survey from those of the pause', async () => {
  await openApp('sara');
  await find('tab-myaccount');
  const { NavigationService } = jest.requireActual('@/app/navigation/navigation-service');
  // Navigates directly, without menus; act lets React finish the resulting updates.
  const open = (screen: string, params?: object) =>
    act(() => NavigationService.navigate(screen, params));

  for (const [screen, text] of [
    ['CGU', '1. Legal information'],
    ['Privacy', '4. The data controller'],
    ['DataPrivacy', 'Exemple Rencontres'],
    ['LegalNotice', /^Fax/],
  ] as const) {
    await open(screen);
    await findText(text);
  }

  const onReturn = jest.fn();
  await open('TermOfUsePauseSubscription', { question: 8, fromLearnMore: true, onReturn });
  await findText(/the word "year" means/i);
  await press('back-button');
  // The callback runs when the screen unmounts, which can be later than the press, hence the wait.
  await until(() =>
    expect(onReturn).toHaveBeenCalledWith({ reopenSuspendModal: true, question: 8 }),
  );
});
