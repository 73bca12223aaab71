/*
 * Lets members invite each other, react to a profile, list invitations and answer them. The
 * sending routes meet in `send`, which has the invitation recorded and builds the reply from the
 * resulting state, since an invitation may come back already accepted and with a thread. Listing
 * runs in three steps: `chosen` picks by the query and the member's side, `sorted` orders, and
 * `page` cuts out the part asked for. The marks `newFor` and `listedBy` on the shared invitations
 * record what a member has yet to see, and the notification counters read them too.
 */
import { Refusal } from '../http/refusal';
import type { InvitationsReply, InvitedReply } from '../types';
import { answer, invitationReply, invite } from '../world/inviting';
import { matchPercentage } from '../world/matching';
import type { Member } from '../world/member';
import { mainPhoto, photoReply } from '../world/photos';
import { kilometres } from '../world/places';
import { InvitationStatus, type Invitation } from '../world/records';
import { say } from '../world/texts';
import { utc } from '../world/time';
import type { World } from '../world/world';
import { done, page, type Area } from './area';

interface Sent {
  id_to?: string;
  section_id?: string;
  message?: string;
}

interface ListQuery {
  start?: string;
  size?: string;
  type?: string;
  filter?: string;
  sort?: string;
  status?: string;
  unread?: string;
}

export const invitationArea: Area = (app, world) => {
  // An empty `kind` means a plain invitation. Otherwise the invitation also carries the part of
  // the profile reacted to, copied as it is at this moment.
  const send = (from: Member, sent: Sent, isSuper: boolean, kind = ''): InvitedReply => {
    const to = world.member(sent.id_to);
    if (!to) throw new Refusal(400, say(from.language, 'cannotInvite'));
    // This has to be worked out before `invite` runs, because afterwards the sender may have an
    // invitation in the list and would no longer count as a first-time sender. The switch forces
    // the answer to true even for a member who has invited before.
    const isFirst =
      world.isOn(from, 'firstInvitation') ||
      !world.invitations.some((one) => one.from === from.uuid);
    // Turned off after one use, so the forced first invitation happens once.
    world.turn(from.uuid, 'firstInvitation', false);
    const reaction = kind
      ? {
          section_kind: kind,
          section_id: sent.section_id ?? '',
          section_content: reactedContent(to, kind, sent.section_id),
        }
      : undefined;
    const invitation = invite(world, from, to, { message: sent.message, isSuper, reaction });
    return invitedReply(world, invitation, from, isFirst);
  };

  type Like = { Params: { kind?: string }; Body: Sent };
  // Both words get the same two routes, with and without a kind; they differ only in whether the
  // invitation is a super one.
  for (const like of ['like', 'super'] as const) {
    app.post<Like>(`/v4/invitation/${like}/:kind`, ({ member, body, params }) =>
      send(member, body, like === 'super', params.kind),
    );
    app.post<Like>(`/v4/invitation/${like}`, ({ member, body }) =>
      send(member, body, like === 'super'),
    );
  }
  app.post<{ Body: Sent }>('/v4/invitation/classic', ({ member, body }) =>
    send(member, body, false),
  );

  type Reaction = { Params: { uuid: string; type: string }; Body: Sent & { answer_id?: string } };
  app.post<Reaction>('/v4/reaction/:uuid/:type', ({ member, body, params }) => {
    // These two reactions are invitations in disguise. The uuid of the path is written after the
    // spread body and so wins over an `id_to` sent there. The remaining types only leave the other
    // member a notice.
    if (params.type === 'like' || params.type === 'love_profile') {
      return send(member, { ...body, id_to: params.uuid }, false);
    }
    const to = world.member(params.uuid);
    if (!to || world.areApart(member.uuid, to.uuid)) throw new Refusal(400, 'error_try_again');
    world.notify(to, member, { type: 'smile', subType: params.type, text: 'smiled' });
    return done(say(member.language, 'saved'));
  });

  app.get<{ Querystring: ListQuery }>('/v4/invitation/list', (request): InvitationsReply => {
    const { member, query } = request;
    const listed = sorted(chosen(world, member, query), member, world, query.sort);
    // Marks the whole list, not just the page returned. `statistics` in the notifications area
    // then stops counting these invitations as new for this member.
    if (query.type === 'receipt') for (const one of listed) one.listedBy = member.uuid;
    return {
      CONTENT: {
        REQUESTS: page(listed, query).map((one) => invitationReply(world, one, member)),
      },
      META: { params: { start: Number(query.start) || 0 } },
    };
  });

  app.put<{ Params: { id: string; status: string } }>(
    '/v4/invitation/state/:id/:status',
    ({ member, params }) => {
      const invitation = world.invitations.find(({ id }) => id === Number(params.id));
      // Only 1 and 2 are accepted as answers; text that is no number becomes NaN and is refused as
      // well.
      const status = Number(params.status);
      if (!invitation || (status !== 1 && status !== 2)) throw new Refusal(400, 'error_try_again');
      const inviter = world.other(invitation, member.uuid);
      const isSet = answer(world, invitation, inviter, member, status);
      return { CONTENT: { isSet, threadId: invitation.threadId ?? 0 } };
    },
  );

  app.put('/v4/invitation/read', ({ member }) => {
    // Clears the mark only where it names this member, so the other side's news stays new. After
    // this the `unread` list is empty for the member.
    for (const invitation of world.invitations) {
      if (invitation.newFor === member.uuid) invitation.newFor = undefined;
    }
    return done('');
  });
};

/**
 * Prefers the last message of the thread, with its time, and falls back to the invitation's own
 * message and creation time when there is no thread or it is empty. A `threadId` of 0 stands for
 * no thread.
 */
function invitedReply(
  world: World,
  invitation: Invitation,
  from: Member,
  isFirst: boolean,
): InvitedReply {
  const isAccepted = invitation.status === InvitationStatus.accepted;
  const threadId = invitation.threadId ?? 0;
  const last = world.threads.get(threadId)?.messages.at(-1);
  const message = last?.body ?? invitation.message;
  return {
    CONTENT: {
      ...invitationReply(world, invitation, from),
      DATA: { threadId, message },
    },
    success: {
      message: say(from.language, 'invitationSent'),
      data: {
        contactRequestId: invitation.id,
        requestedContact: isAccepted ? 'accepted' : '',
        threadId,
        message,
        messageTime: utc(last?.sentAt ?? invitation.createdAt),
        first_time: isFirst,
      },
    },
  };
}

/**
 * Finds what the reaction was about: the summary, a photo's address, or the answer to the profile
 * question with that id. An unknown photo id falls back to the main photo, and where nothing is
 * found the result is an empty string.
 */
function reactedContent(to: Member, kind: string, sectionId = ''): string {
  if (kind === 'summary') return to.summary;
  if (kind === 'photo') {
    const photo = to.photos.find(({ id }) => id === Number(sectionId)) ?? mainPhoto(to);
    return photo ? photoReply(photo, to.photoPrivate).url : '';
  }
  const given = to.profileAnswers.find(({ questionId }) => questionId === Number(sectionId));
  return given?.content ?? '';
}

/**
 * Received by a woman: what men ask. Received by a man: women's invitations and his own that were
 * accepted. A refusal stays unsaid: the man still sees his invitation as sent.
 */
function chosen(world: World, member: Member, query: ListQuery): Invitation[] {
  const isMan = member.entity === 1;
  // Pairs that are apart are dropped first, so none of the lists below can show them.
  const mine = world.invitations.filter(
    ({ from, to }) => (from === member.uuid || to === member.uuid) && !world.areApart(from, to),
  );
  const received = mine.filter(({ status, to }) =>
    isMan
      ? status === InvitationStatus.accepted
      : to === member.uuid && status === InvitationStatus.pending,
  );
  // The checks run in order of precedence: refused ones first, then unread, then sent. With
  // `status=2` the other parameters have no say in the choice.
  if (query.status === '2') {
    return mine.filter(
      ({ to, status }) => to === member.uuid && status === InvitationStatus.refused,
    );
  }
  if (query.unread === 'true') return mine.filter(({ newFor }) => newFor === member.uuid);
  // A man's accepted invitations are left out here because they already appear among his received
  // ones. A woman's sent list keeps them.
  if (query.type === 'sent') {
    return mine.filter(
      ({ from, status }) =>
        from === member.uuid && !(isMan && status === InvitationStatus.accepted),
    );
  }
  // These two split the received list by who wrote first. For a man, `accepted` gives the
  // invitations he sent himself and `requested` those that women sent him.
  if (query.filter === 'accepted') return received.filter(({ from }) => from === member.uuid);
  if (query.filter === 'requested') return received.filter(({ to }) => to === member.uuid);
  return received;
}

/**
 * Sorts ascending by a number, so values where more is better are negated: matches of 80 and 60
 * become -80 and -60, and 80 comes first.
 */
function sorted(list: Invitation[], member: Member, world: World, sort = ''): Invitation[] {
  const other = (invitation: Invitation) => world.other(invitation, member.uuid);
  const latest = (one: Invitation) => -one.updatedAt.getTime();
  const rank: Record<string, (invitation: Invitation) => number> = {
    'criteria-score': (one) => -matchPercentage(member, other(one)),
    'last-online': (one) => -other(one).lastSeen.getTime(),
    // Not negated, since the nearest member belongs in front.
    distance: (one) => kilometres(member.city, other(one).city),
  };
  // `Object.hasOwn` keeps a sort name such as `toString` from finding a function inherited from
  // Object. Unknown and absent names sort by the latest change.
  const by = Object.hasOwn(rank, sort) ? rank[sort] : latest;
  // Sorting a copy leaves the list passed in as it was.
  return [...list].sort((a, b) => by(a) - by(b));
}
