import { act, userEvent, within } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import { fill, find, findText, memberOf, openApp, press, server, until } from '@/app/testing/phone';

const mockScreenshots = new Set<() => void>();
jest.mock('@/platform/screen-capture', () => ({
  forbidScreenCapture: async () => {},
  allowScreenCapture: async () => {},
  onScreenshot(listener: () => void) {
    mockScreenshots.add(listener);
    return () => mockScreenshots.delete(listener);
  },
}));

test('a member reads the list and every kind of message, and answers', async () => {
  const [me, her] = [memberOf('adam'), memberOf('layla')];
  const thread = server.world.threadBetween(me.uuid, her.uuid)!;
  thread.messages = [];
  for (const options of [
    { giphy: 'gone' },
    { ephemeral: 'photo', ephemeral_delay: 5, ephemeral_blocked: true, read: '0' },
    { voice_uuid: 'voice', voice_length: '00:07', duration: 7, meters: [10, 80] },
    { call_status: 'missed' },
    { reveal_photo: 'on' },
  ])
    server.world.store(thread, { from: her.uuid, to: me.uuid, body: '', options });
  const his = { body: 'What he wrote', options: { uuid: 'his' } };
  server.world.store(thread, { from: me.uuid, to: her.uuid, ...his });
  const parent = { uuid: 'his', body: 'What he never wrote' };
  server.world.store(thread, { from: her.uuid, to: me.uuid, body: 'Yes', options: {}, parent });
  const options = { ephemeral: 'once', ephemeral_delay: 10, read: '0' };
  const photo = server.world.store(thread, { from: her.uuid, to: me.uuid, body: '', options });
  server.world.files.set('once', {
    fileName: 'once.png',
    mimeType: 'image/png',
    data: Buffer.from('picture'),
  });

  await openApp('adam');
  await find('profile-content');
  await press('tab-messages');
  await find('service-messages');
  await press(`thread-${her.name}`);
  for (const text of [/no longer available/, 'Inappropriate content', '00.07', 'Missed call'])
    await findText(text);
  within(await find('quote')).getByText('What he wrote');
  // What a screen reader takes as a whole: a text with its writer, but no buttons.
  const findWhole = (one: ReactTestInstance | null): ReactTestInstance | null =>
    !one || (typeof one.type === 'string' && one.props.accessible) ? one : findWhole(one.parent);
  const answer = findWhole((await findText('Yes')).parent)!;
  expect(answer).toHaveAccessibleName(/^Layla, \d\d:\d\d.*What he wrote.*Yes$/);
  expect(findWhole((await find('play-btn')).parent)).toBeNull();

  await fill('chat-input', 'Salam');
  await press('send');
  await until(() => expect(thread.messages.at(-1)?.body).toBe('Salam'));

  await userEvent.press(await findText('Tap to see the photo'));
  await find('screen-EphemeralPicture');
  act(() => mockScreenshots.forEach((listener) => listener()));
  await until(() => expect(photo.options.ephemeral_captured).toBe(1));
  await userEvent.press(within(await find('screen-EphemeralPicture')).getByRole('button'));

  await press('gif-btn');
  await find('gif');
  await press('thread-menu');
  await findText('View profile');
});
