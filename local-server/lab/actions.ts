/*
 * Lets one person play the other side of the app: each action makes something happen to a chosen
 * member through the same world functions that real events can use. Some need a partner, who is
 * either a stranger picked from the world or the other end of a conversation. When there is none,
 * the action throws a Refusal with 409, whose text says why. Others only change the member or post
 * an order or a push.
 */
import { Refusal } from '../http/refusal';
import { isPlayed } from '../seed/accounts';
import { answer, invite } from '../world/inviting';
import { admits } from '../world/matching';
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
  // Takes the first that fits, in the order the members were added. Played accounts are passed
  // over, and so is anybody with an invitation to or from the member, whatever became of it.
  const found = [...world.members.values()].find(
    (one) =>
      one.active &&
      one.entity !== member.entity &&
      !isPlayed(one) &&
      !world.invitationBetween(one.uuid, member.uuid) &&
      admits(member, one),
  );
  if (!found) throw new Refusal(409, 'Everybody has met this member.');
  return found;
}

function lastConversation(world: World, member: Member) {
  // "Latest" in the labels rests on the order of threadsOf: its first thread is taken.
  const [thread] = threadsOf(world, member);
  if (!thread) throw new Refusal(409, 'This member has no conversation yet.');
  return { thread, partner: world.partner(thread, member) };
}

/** Things that happen to a member, so that one person alone can see them on screen. */
export const memberActions = {
  endSession: {
    label: 'End the session: the app signs out within half a minute',
    // Posts no order to the app, unlike the sign-out below; a request whose session is no longer
    // found gets a 401 from signedIn.
    run: (world, { uuid }) => world.sessions.closeAll(uuid),
  },
  forceLogout: {
    label: 'Sign the member out at once',
    run: (world, { uuid }) => world.post.control(uuid, { type: 'force_logout' }),
  },
  resetToken: {
    label: 'Renew the session, with a “Hello!” in the app',
    run: (world, { uuid }) =>
      world.post.control(uuid, { type: 'reset_token', flash_msg: 'Hello!', reloadapp: false }),
  },
  reloadProfile: {
    label: 'Make the app load the member’s profile again',
    run: (world, { uuid }) => world.post.control(uuid, { type: 'reload_profile', id_to: uuid }),
  },
  receiveInvitation: {
    label: 'Somebody invites the member',
    run: (world, member) => {
      invite(world, stranger(world, member), member, { message: 'Salam, shall we talk?' });
    },
  },
  acceptInvitation: {
    label: 'An invitation is accepted (one is sent if none waits)',
    run: (world, member) => {
      // Only a pending invitation that the member sent will do. One that the member received is
      // left alone, and a new one goes to a stranger.
      const invitation =
        world.invitations.find(
          ({ from, status }) => from === member.uuid && status === InvitationStatus.pending,
        ) ?? invite(world, member, stranger(world, member), {});
      // Read from the invitation, since one that was already waiting may have gone to anybody.
      const invited = world.other(invitation, member.uuid);
      answer(world, invitation, member, invited, InvitationStatus.accepted);
    },
  },
  receiveMessage: {
    label: 'The partner of the latest chat writes',
    run: (world, member) => {
      const { thread, partner } = lastConversation(world, member);
      const sent = { body: `Salam ${member.name}, how was your day?` };
      // The message is kept first, and deliver is then handed the kept one. The partner comes
      // before the member in both calls, as the sender.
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
    label: 'A push message arrives (the open app shows nothing of it)',
    run: (world, { uuid }) =>
      world.services.push(uuid, {
        title: 'Salam',
        body: 'Somebody new looks at your profile',
        data: { filter: 'visit', deeplink: 'Notifications' },
      }),
  },
  silentPush: {
    label: 'A push message makes the app load the profile again',
    run: (world, { uuid }) =>
      world.services.push(uuid, { title: '', body: '', data: { notif_type: 'reset_profile' } }),
  },
  tapPush: {
    label: 'The member taps a push message, which opens the latest chat',
    run: (world, member) => {
      const { thread, partner } = lastConversation(world, member);
      // `userId` is the partner, whose chat is to open, and `recipientId` the member who taps. The
      // ids travel as text.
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
    label: 'Give or take the pass (then sign in again)',
    // Changes the member on the server and tells the app nothing, hence the new sign-in that the
    // label asks for.
    run: (_world, member) => {
      member.premium = !member.premium;
    },
  },
  removePhotos: {
    label: 'Remove all photos (then reload the app)',
    run: (_world, member) => {
      member.photos = [];
    },
  },
} satisfies Record<string, Action>;

/**
 * `satisfies` checks the actions without widening their type, so this stays the union of the exact
 * names and a misspelt one fails to compile.
 */
export type MemberAction = keyof typeof memberActions;
