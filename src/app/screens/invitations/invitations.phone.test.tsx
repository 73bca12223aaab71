import { find, findText, memberOf, openApp, press, server, until } from '@/app/testing/phone';

it('a woman refuses an invitation, looks at those she sent, and reads her notifications', async () => {
  const { uuid } = memberOf('layla');
  await openApp('layla');
  await press('tab-demandes');
  await press('refuse');
  await until(() =>
    expect(server.world.invitations).toContainEqual(
      expect.objectContaining({ to: uuid, status: 2 }),
    ),
  );
  await press('last-refusals');
  await find('screen-refused');
  await press('back');
  await press('tab-sent');
  await find('card-sent-invitation');
  await press('notification-btn');
  await find('notification-row-item');
  await press('filter-btn');
  await press('option-3');
  await findText(/no notifications|aucune notification|pas de notification/i);
});
