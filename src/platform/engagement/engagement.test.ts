import { Alert } from 'react-native';

import { onServiceMessage } from '../service-link';
import { engagement } from '.';

jest.mock('../service-link', () => ({ onServiceMessage: jest.fn(), sendRecord: jest.fn() }));

const [, receive] = jest
  .mocked(onServiceMessage)
  .mock.calls.find(([name]) => name === 'engagement')!;
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
const message = {
  trackingId: 'boost',
  title: 'Be seen',
  buttons: [{ text: 'Boost', deeplink: 'boostProfile' }],
};

test('a message waits until the member may be disturbed, then reports the choice once', async () => {
  const events: unknown[] = [];
  engagement.onMessageShown((event) => events.push(['shown', event]));
  engagement.onMessageClicked((event) => events.push(['clicked', event]));
  engagement.onMessageClosed((event) => events.push(['closed', event]));

  receive({ message });
  expect(alert).not.toHaveBeenCalled();

  engagement.setDoNotDisturb(false);
  engagement.showPendingMessage();
  expect(alert).toHaveBeenCalledTimes(1);

  alert.mock.calls[0][2]?.[0].onPress?.();
  await Promise.resolve();
  expect(events).toEqual([
    ['shown', { trackingId: 'boost' }],
    ['clicked', { trackingId: 'boost', deeplink: 'boostProfile' }],
  ]);
});
