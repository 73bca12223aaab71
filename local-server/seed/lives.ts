import { greet } from '../world/joining';
import type { Member } from '../world/member';
import { markRead } from '../world/messaging';
import { InvitationStatus, type Invitation } from '../world/records';
import { HOUR, MINUTE } from '../world/time';
import type { World } from '../world/world';
import { inLanguage, say } from '../world/texts';
import { testAccounts } from './accounts';
import { converse } from './chats';
import type { Dice } from './random';
import { invitationWords } from './words';

/** More than two pages of the app. */
const MANY = 45;
const MOST_NOTICES = 120;

/** Each test account finds invitations, conversations and notifications that others began. */
export function seedLives(world: World, dice: Dice) {
  const accounts = Object.values(testAccounts).map(
    ({ login }) => world.memberByLogin(login) as Member,
  );
  const [adam, yusuf, layla, sara] = accounts;
  const thread = converse(world, dice, adam, layla, 70, 3 * HOUR);
  // So that all that is new in it is what a test adds.
  for (const { uuid } of [adam, layla]) markRead(thread, uuid);
  converse(world, dice, yusuf, sara, 5, 26 * HOUR);

  for (const member of accounts) {
    const partners = [...world.members.values()].filter(
      ({ uuid, entity, active }) => uuid > 2000 && active && entity !== member.entity,
    );
    const chosen = dice.some(partners, 4 * MANY);
    const [talking, inviting, invited, refused] = [0, 1, 2, 3].map((part) =>
      chosen.slice(part * MANY, (part + 1) * MANY),
    );
    talking.forEach((partner, index) => {
      const length = index % 9 === 4 ? dice.between(60, 90) : dice.between(1, 16);
      converse(world, dice, partner, member, length, index * index * HOUR + 20 * MINUTE);
    });
    // One partner shows blurred photos only, one has left the service.
    talking[2].photoPrivate = true;
    talking[5].active = false;
    inviting.forEach((partner, index) => {
      const invitation = invitationBetween(world, dice, partner, member, (index + 1) * 7 * HOUR);
      invitation.reaction = reactionTo(member, index);
      // One new invitation alone is shown at length; the others count several.
      if (member === yusuf && index > 0) invitation.newFor = undefined;
    });
    invited.forEach((partner, index) => {
      invitationBetween(world, dice, member, partner, (index + 2) * 9 * HOUR);
    });
    // A woman's invitation needs no answer, and what she refuses a man isn't told.
    if (member.entity === 2) {
      refused.forEach((partner, index) => {
        const invitation = invitationBetween(world, dice, partner, member, (index + 3) * 11 * HOUR);
        Object.assign(invitation, { status: InvitationStatus.refused, newFor: undefined });
      });
    }
    for (let index = 0; index < MOST_NOTICES; index++)
      notice(world, dice, dice.pick(partners), member, index);
    greet(world, member, new Date(Date.now() - 50 * HOUR));
  }
}

function invitationBetween(world: World, dice: Dice, from: Member, to: Member, ago: number) {
  const message = dice.pick(inLanguage(invitationWords, to.language));
  const invitation = world.addInvitation(from, to, {
    message,
    createdAt: new Date(Date.now() - ago),
  });
  invitation.isSuper = dice.chance(0.2);
  invitation.newFor = ago < 24 * HOUR ? to.uuid : undefined;
  if (from.entity === 1) return invitation;
  const thread = world.openThread(from.uuid, to.uuid);
  thread.isSuper = invitation.isSuper;
  Object.assign(invitation, { status: InvitationStatus.accepted, threadId: thread.id });
  const body = message || inLanguage(invitationWords, to.language)[0];
  world.store(thread, { from: from.uuid, to: to.uuid, body, sentAt: invitation.createdAt });
  return invitation;
}

/** By turns the photo, the words about oneself, and nothing in particular moved somebody to write. */
function reactionTo({ photos, summary }: Member, index: number): Invitation['reaction'] {
  return [
    { section_kind: 'photo', section_id: String(photos[0].id), section_content: '' },
    { section_kind: 'summary', section_id: '', section_content: summary },
    undefined,
  ][index % 3];
}

function notice(world: World, dice: Dice, from: Member, to: Member, index: number) {
  const [type, subType] = dice.pick([
    ['smile', 'clap'],
    ['smile', 'love'],
    ['profile_photo_changed', ''],
    ['profile_content_changed', ''],
    ['visit', ''],
  ]);
  world.notices.push({
    id: world.nextId(),
    to: to.uuid,
    from: from.uuid,
    type,
    subType,
    body: type === 'smile' ? say(to.language, 'smiled', from.name) : '',
    isRead: index > 2,
    at: new Date(Date.now() - (index + 1) * 11 * HOUR),
  });
}
