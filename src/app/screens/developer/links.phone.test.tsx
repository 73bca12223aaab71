/*
 * Drives the opened app through the developer's screen, a deep link, a push and an in-app message,
 * and waits for what each of the last three leads to. Linking and Alert are spied on, so the test
 * can play the system's part in both.
 */
import { act, fireEvent } from '@testing-library/react-native';
import { Alert, Linking } from 'react-native';

import { find, memberOf, openApp, press, server, until } from '@/app/testing/phone';

test('a developer looks at the servers; a link signs in, a push and a message arrive', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const listen = jest.spyOn(Linking, 'addEventListener');
  await openApp();
  const corner = await find('secretBtn');
  fireEvent(corner, 'responderRelease');
  fireEvent(corner, 'responderRelease');
  await press('radio-group-mode-stage');

  const { uuid, puk } = memberOf('layla');
  const url = `selvane://open/deeplink/${uuid}/${puk}/list`;
  // Hands the link to each listener that the app has registered, as the system would.
  await act(async () => listen.mock.calls.forEach(([, receive]) => receive({ url })));
  await find('screen-notifications');

  const { services } = server.world;
  // The push is sent only once its token has reached the server.
  await until(() => expect(services.pushTokens.size).toBe(1));
  const sender = String(memberOf('adam').uuid);
  const data = { deeplink: 'Profile', tag: 'visit', userId: sender, recipientId: String(uuid) };
  services.push(uuid, { title: 'Salam', body: '', data, isTapped: true });
  await find('screen-profile');

  const buttons = [{ text: 'Yes', deeplink: 'night/yes' }];
  services.say({ service: 'engagement', message: { title: 'Do you play?', buttons } });
  await until(() => expect(alert).toHaveBeenCalled());
  // Presses the first button of the latest alert, 'Yes', whose deeplink leads to the thanks.
  await act(async () => alert.mock.lastCall![2]![0].onPress!());
  await find('survey-thanks');
});
