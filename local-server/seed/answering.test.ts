/*
 * Lets time run on a fake clock to see who answers adam. He invites a seeded woman and sara, a
 * test account, then writes again to the one who accepted.
 */
import { invite } from '../world/inviting';
import { admits } from '../world/matching';
import { keepMessage } from '../world/messaging';
import { InvitationStatus } from '../world/records';
import { World } from '../world/world';
import { testAccounts } from './accounts';
import { answerByThemselves } from './answering';
import { seedWorld } from './world';

test('a seeded member accepts, and answers each message once; a test account keeps still', () => {
  // Comes first, so that the start time, the interval and the messages all use the fake clock.
  jest.useFakeTimers();
  const world = new World('selvane');
  seedWorld(world);
  const stop = answerByThemselves(world);
  const [adam, sara] = [testAccounts.adam, testAccounts.sara].map(({ login }) =>
    world.memberByLogin(login)!,
  );
  // She must be active, admit adam and have no invitation with him yet, or `invite` would not
  // start afresh.
  const stranger = [...world.members.values()].findLast(
    (one) =>
      one.entity === 2 &&
      one.active &&
      admits(one, adam) &&
      !world.invitationBetween(one.uuid, adam.uuid),
  )!;
  const authors = () => world.openThread(adam.uuid, stranger.uuid).messages.map(({ from }) => from);

  const invitations = [stranger, sara].map((to) => invite(world, adam, to, { message: 'Salam' }));
  // Far longer than the wait of 4 seconds, so a second reply would have time to show up.
  jest.advanceTimersByTime(30_000);
  expect(invitations.map(({ status }) => status)).toEqual([
    InvitationStatus.accepted,
    InvitationStatus.pending,
  ]);
  keepMessage(world, adam, stranger, { body: 'A good week, thank you' });
  jest.advanceTimersByTime(30_000);
  expect(authors()).toEqual([adam.uuid, stranger.uuid, adam.uuid, stranger.uuid]);
  stop();
});
