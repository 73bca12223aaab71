import { screen, within } from '@testing-library/react-native';
import { Modal } from 'react-native';
import InCallManager from 'react-native-incall-manager';

import type * as Navigation from '@/app/navigation/navigation-service';
import {
  find,
  findText,
  memberOf,
  openApp,
  press,
  server,
  until,
  untilGone,
} from '@/app/testing/phone';
import { permissions } from '@/platform/permissions';

const HIDDEN = { includeHiddenElements: true };

test('a phone asks for calls, rings in a chat, refuses, and rates a call', async () => {
  const [adam, layla] = [memberOf('adam'), memberOf('layla')];
  const thread = server.world.threadBetween(adam.uuid, layla.uuid)!;
  await openApp('adam');
  await find('profile-content');
  await press('tab-messages');
  await press('thread-Layla');

  await until(() => expect(screen.getByTestId('call')).toBeEnabled());
  await press('call');
  await press('send_request');
  await find('CallRequestPending');

  await until(() => expect([...server.chat.devicesOf(adam.uuid)][0].isAvailable).toBe(true));
  // The member never answers the system's question.
  jest.spyOn(permissions, 'check').mockResolvedValue('denied');
  jest.spyOn(permissions, 'request').mockReturnValue(new Promise(() => {}));
  thread.call.status = 'accepted';
  const ring = (id: string) => {
    const json = { type: 'call', body: '', call: { action: 'new', id, uuid: id } };
    server.world.deliverChat({ from: layla.uuid, to: adam.uuid, threadId: thread.id, json });
  };
  ring('one');
  await findText('Layla is calling you');
  expect(InCallManager.startRingtone).toHaveBeenCalled();
  await press('call-hang-up');
  await untilGone('screen-Call');
  expect(InCallManager.stopRingtone).toHaveBeenCalled();

  const call = { callId: 'one', callTime: '02:10', name: 'Layla', photo: '', youId: layla.uuid };
  // Read before the app has opened, it would miss the server's address.
  const { NavigationService } = jest.requireActual<typeof Navigation>(
    '@/app/navigation/navigation-service',
  );
  NavigationService.navigate('CallFeedback', call);
  await press('call-bad');
  await press('2');
  await press('call-feedback-submit');
  await until(() =>
    expect(thread.call.feedback).toMatchObject([{ experience: 'reason_call_bad_2' }]),
  );

  // The screens lie below the window of an invitation.
  await press('back-btn');
  await press('tab-search');
  await press('heart-photo');
  await find('input-invitation-message');
  ring('two');
  await until(() => {
    const bars = screen
      .UNSAFE_queryAllByType(Modal)
      .flatMap((window) => within(window).queryAllByTestId('incoming-call', HIDDEN));
    expect(bars.length).toBe(1);
  });
});
