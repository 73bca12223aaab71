import { fill, find, findText, memberOf, openApp, press, server, until } from '@/app/testing/phone';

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

  await openApp('adam');
  await find('profile-content');
  await press('tab-messages');
  await find('service-messages');
  await press(`thread-${her.name}`);
  for (const text of [/no longer available/, 'Inappropriate content', '00.07', 'Missed call'])
    await findText(text);

  await fill('chat-input', 'Salam');
  await press('send');
  await until(() => expect(thread.messages.at(-1)?.body).toBe('Salam'));
  await press('gif-btn');
  await find('gif');
  await press('thread-menu');
  await findText('View profile');
});
