import { answer, invite } from '../world/inviting';
import { deliver, keepMessage, threadsOf } from '../world/messaging';
import type { Member } from '../world/member';
import { InvitationStatus } from '../world/records';
import type { World } from '../world/world';

interface Action {
  label: string;
  run: (world: World, member: Member) => void;
}

/** Somebody of the other side who hasn't met the member yet. */
function stranger(world: World, member: Member): Member {
  const found = [...world.members.values()].find(
    ({ uuid, entity, active }) =>
      active && entity !== member.entity && !world.invitationBetween(uuid, member.uuid),
  );
  if (!found) throw new Error('Everybody has met this member');
  return found;
}

/** Things that happen to a member, so that one person alone can see them on screen. */
export const memberActions = {
  endSession: {
    label: 'End the session: the next request gets a 401',
    run: (world, { uuid }) => world.sessions.closeAll(uuid),
  },
  forceLogout: {
    label: 'Sign out over the chat server',
    run: (world, { uuid }) => world.post.control(uuid, { type: 'force_logout' }),
  },
  resetToken: {
    label: 'Ask for a new token, with a word to the member',
    run: (world, { uuid }) =>
      world.post.control(uuid, { type: 'reset_token', flash_msg: 'Hello!', reloadapp: false }),
  },
  reloadProfile: {
    label: 'Ask the app to load the profile again',
    run: (world, { uuid }) => world.post.control(uuid, { type: 'reload_profile', id_to: uuid }),
  },
  receiveInvitation: {
    label: 'Somebody invites',
    run: (world, member) => {
      invite(world, stranger(world, member), member, { message: 'Salam, shall we talk?' });
    },
  },
  acceptInvitation: {
    label: 'An invitation is accepted (one is sent if none waits)',
    run: (world, member) => {
      const invitation =
        world.invitations.find(
          ({ from, status }) => from === member.uuid && status === InvitationStatus.pending,
        ) ?? invite(world, member, stranger(world, member), {});
      const invited = world.other(invitation, member.uuid);
      answer(world, invitation, member, invited, InvitationStatus.accepted);
    },
  },
  receiveMessage: {
    label: 'The last partner writes',
    run: (world, member) => {
      const [thread] = threadsOf(world, member);
      const partner = world.partner(thread, member);
      const sent = { body: `Salam ${member.name}, how was your day?` };
      deliver(world, partner, member, thread, keepMessage(world, partner, member, sent).message);
    },
  },
  receiveReaction: {
    label: 'Somebody reacts to the profile',
    run: (world, member) =>
      world.notify(member, stranger(world, member), {
        type: 'smile',
        subType: 'love',
        text: 'smiled',
      }),
  },
  push: {
    label: 'A push message arrives',
    run: (world, { uuid }) =>
      world.services.push(uuid, {
        title: 'Salam',
        body: 'Somebody new looks at your profile',
        data: { filter: 'visit', deeplink: 'Notifications' },
      }),
  },
  silentPush: {
    label: 'A silent push message asks for the profile again',
    run: (world, { uuid }) =>
      world.services.push(uuid, { title: '', body: '', data: { notif_type: 'reset_profile' } }),
  },
  tapPush: {
    label: 'The member taps a push message',
    run: (world, member) => {
      const [thread] = threadsOf(world, member);
      const partner = world.partner(thread, member);
      world.services.push(member.uuid, {
        title: partner.name,
        body: 'Salam!',
        data: {
          filter: 'message',
          deeplink: 'Discussion',
          userId: String(partner.uuid),
          recipientId: String(member.uuid),
          threadId: String(thread.id),
        },
        isTapped: true,
      });
    },
  },
  togglePremium: {
    label: 'Give or take the pass (the app notices at the next sign-in)',
    run: (_world, member) => {
      member.premium = !member.premium;
    },
  },
  removePhotos: {
    label: 'Remove all photos',
    run: (_world, member) => {
      member.photos = [];
    },
  },
} satisfies Record<string, Action>;

export type MemberAction = keyof typeof memberActions;
