/*
 * Sends, answers and presents invitations between two members of different entity. A new
 * invitation passes the checks on the pair, is paid for from the sender's allowance and is then
 * stored, while one that already exists is returned or accepted instead. Acceptance runs through
 * connect, which opens the thread, and only then through announce, because the event carries the
 * thread id and the accepted status.
 */
import { Refusal } from '../http/refusal';
import type { InvitationReply } from '../types';
import { admits } from './matching';
import { isPremium, type Member } from './member';
import { deliver, keepMessage } from './messaging';
import { InvitationStatus, type Invitation } from './records';
import { say } from './texts';
import { DAY, utc } from './time';
import { hasRead, memberReply } from './views';
import type { World } from './world';

type NewInvitation = Partial<Pick<Invitation, 'message' | 'isSuper' | 'reaction'>>;

/** Invitations that a member may still send today. Only men without a pass are limited. */
export function invitationsLeft(world: World, member: Member): number {
  if (isPremium(member)) return 1000;
  // The window slides with the clock: an invitation frees its place one DAY after it was sent,
  // whatever its answer was. With 5 free and 3 sent in that time, 2 are left.
  const sent = world.invitations.filter(
    ({ from, createdAt }) => from === member.uuid && Date.now() - createdAt.getTime() < DAY,
  );
  // The floor of 0 matters to spend, which compares with exactly 0 and would let a negative rest
  // pass.
  return Math.max(0, world.freeInvitations - sent.length);
}

/**
 * A man asks and the woman answers; a woman who invites opens the conversation at once. Whoever
 * invites a member that had already invited them accepts.
 */
export function invite(world: World, from: Member, to: Member, sent: NewInvitation): Invitation {
  // These cases are refused before anything is looked up, spent or stored.
  if (from.entity === to.entity || !to.active || world.areApart(from.uuid, to.uuid)) {
    throw new Refusal(400, say(from.language, 'cannotInvite'));
  }
  const known = world.invitationBetween(from.uuid, to.uuid);
  // Inviting back accepts a waiting or a refused invitation, costs no allowance and skips the
  // contact filters. The call to answer has to come first: it connects the two, and keepMessage
  // refuses members who are not connected.
  if (known?.from === to.uuid && known.status !== InvitationStatus.accepted) {
    answer(world, known, to, from, InvitationStatus.accepted);
    if (sent.message) {
      const { thread, message } = keepMessage(world, from, to, { body: sent.message });
      deliver(world, from, to, thread, message);
    }
    return known;
  }
  // Inviting the same member twice returns the first invitation, without spending or announcing
  // again. After a refusal the sender may go on and ask anew.
  if (known && known.status !== InvitationStatus.refused) return known;
  if (!admits(to, from)) throw new Refusal(400, say(from.language, 'cannotInvite'));
  // Comes after the filters, so a refused attempt costs nothing, and before addInvitation, since
  // the new invitation would otherwise count against itself and the last free one could not be
  // sent.
  spend(world, from, sent.isSuper);

  const { message = '', isSuper = false, reaction } = sent;
  const invitation = world.addInvitation(from, to, {
    message,
    isSuper,
    reaction,
    newFor: to.uuid,
  });
  if (from.entity === 2) connect(world, invitation);
  announce(world, invitation, to, from.entity === 2 ? 'receipted' : 'requested');
  return invitation;
}

/**
 * A super invitation draws on its own store and leaves the daily limit out of account. Once that
 * store is empty it is refused, even if ordinary invitations remain.
 */
function spend(world: World, from: Member, isSuper?: boolean) {
  if (isSuper && from.superInvitationsLeft > 0) from.superInvitationsLeft -= 1;
  else if (isSuper || invitationsLeft(world, from) === 0) {
    throw new Refusal(400, say(from.language, 'noInvitationsLeft'));
  }
}

/** Returns whether the answer counts: only the invited member answers. */
export function answer(
  world: World,
  invitation: Invitation,
  inviter: Member,
  answering: Member,
  status: InvitationStatus,
): boolean {
  // A refused invitation can still be accepted later; an accepted one can no longer be changed
  // here.
  if (invitation.to !== answering.uuid || invitation.status === InvitationStatus.accepted) {
    return false;
  }
  invitation.status = status;
  invitation.updatedAt = new Date();
  // The mark leaves the member who answered. On acceptance it moves to the inviter below; a
  // refusal marks nobody and is not announced.
  invitation.newFor = undefined;
  if (status !== InvitationStatus.accepted) return true;
  connect(world, invitation);
  invitation.newFor = inviter.uuid;
  announce(world, invitation, inviter, 'accepted');
  return true;
}

/**
 * Sets the status itself because invite also calls it directly, without answer. The invitation's
 * text becomes the opening message only in an empty thread, so a conversation with a history
 * doesn't get it added at its end.
 */
function connect(world: World, invitation: Invitation) {
  invitation.status = InvitationStatus.accepted;
  const thread = world.openThread(invitation.from, invitation.to);
  thread.isSuper = invitation.isSuper;
  invitation.threadId = thread.id;
  if (invitation.message && thread.messages.length === 0) {
    world.store(thread, { from: invitation.from, to: invitation.to, body: invitation.message });
  }
}

function announce(
  world: World,
  invitation: Invitation,
  to: Member,
  subType: 'requested' | 'receipted' | 'accepted',
) {
  // The sender of the event is whoever stands opposite its receiver: after an acceptance the
  // inviter is told, and the profile shown is that of the member who accepted.
  const from = world.other(invitation, to.uuid);
  const profile = memberReply(world, from, to);
  world.publish(to.uuid, {
    type: 'contact_request',
    sub_type: subType,
    id_from: from.uuid,
    pseudo_from: from.name,
    avatar: profile.thumbnail,
    profile_from: profile,
    contact_request_id: invitation.id,
    contact_message: invitation.message,
    contact_request_by: invitation.initBy,
    requested_contact: invitation.status === InvitationStatus.accepted ? 'accepted' : '',
    super: invitation.isSuper ? 1 : 0,
    ...(invitation.threadId && { id_thread: invitation.threadId }),
    ...(invitation.reaction && { reaction: invitation.reaction }),
    body: say(to.language, subType === 'accepted' ? 'accepted' : 'invited', from.name),
  });
}

export function invitationReply(
  world: World,
  invitation: Invitation,
  viewer: Member,
): InvitationReply {
  const other = world.other(invitation, viewer.uuid);
  // Looked up by the pair, not by the invitation's threadId. Without a thread, thread_id and
  // isNotReply are both 0; with one, isNotReply stays 1 until the viewer has written.
  const thread = world.threadBetween(viewer.uuid, other.uuid);
  return {
    id: invitation.id,
    USER: memberReply(world, other, viewer),
    message: invitation.message,
    status: invitation.status,
    dateCreated: utc(invitation.createdAt),
    dateUpdated: utc(invitation.updatedAt),
    thread_id: thread?.id ?? 0,
    threadIsRead: hasRead(thread, viewer.uuid),
    threadIsReadByRecipient: hasRead(thread, other.uuid),
    initBy: invitation.initBy,
    isSuper: invitation.isSuper ? 1 : 0,
    isNotReply: thread && !thread.messages.some(({ from }) => from === viewer.uuid) ? 1 : 0,
    invisible: other.active ? 0 : 1,
    ...(invitation.reaction && { reaction: invitation.reaction }),
  };
}
