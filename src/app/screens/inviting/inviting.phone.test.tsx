import { fill, find, memberOf, openApp, press, server, until } from '@/app/testing/phone';
import { storage } from '@/platform/storage';

it('a man is shown the tutorial, and then invites with a message', async () => {
  await openApp('adam');
  await storage.removeItem('reactionTourDisplayed');
  await press('tab-search');
  await find('modal-reactionTour');
  await press('tour-reaction-close-btn');
  await press('heart-photo');
  await fill('input-invitation-message', 'Salam!');
  await press('btn-send-super-like');
  const sent = { from: memberOf('adam').uuid, message: 'Salam!', isSuper: true };
  await until(() => expect(server.world.invitations.at(-1)).toMatchObject(sent));
});
