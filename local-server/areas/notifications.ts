/*
 * Serves the list of notices and the counters shown beside it. Listing, marking as read and
 * counting all go through `noticesOf`, so they agree on which notices a member has. The counters
 * are worked out from the world's state at each request instead of being stored, so reading an
 * item or listing invitations elsewhere shows up in the next answer.
 */
import type { NotificationReply, StatisticsReply } from '../types';
import { invitationsLeft } from '../world/inviting';
import { threadsOf, unreadCount } from '../world/messaging';
import type { Member } from '../world/member';
import { InvitationStatus, type Notice } from '../world/records';
import { utc } from '../world/time';
import { memberReply } from '../world/views';
import { FREE_VISITS, type World } from '../world/world';
import { done, page, type Area } from './area';

/**
 * Maps a filter name to the notice types it covers. A name that is not here, or none, leaves the
 * list unfiltered.
 */
const KINDS = new Map([
  ['reaction', ['smile', 'visit']],
  ['profile_updated', ['profile_photo_changed', 'profile_content_changed']],
  ['system', ['photo', 'text', 'report', 'zendesk_notif']],
]);

export const notificationArea: Area = (app, world) => {
  app.get('/v4/account/statistic', ({ member }): StatisticsReply => statistics(world, member));

  type ListQuery = { Querystring: { start?: string; size?: string; filter?: string } };
  app.get<ListQuery>('/v4/notification', ({ member, query }) => {
    const kinds = KINDS.get(query.filter ?? '');
    const notices = noticesOf(world, member).filter(({ type }) => !kinds || kinds.includes(type));
    return {
      CONTENT: {
        NOTIFICATIONS: page(notices, query).map((notice) => noticeReply(world, notice, member)),
      },
    };
  });

  app.put<{ Params: { id: string } }>('/v4/notification/:id', ({ member, params }) => {
    // Going through the member's own notices means that somebody else's id changes nothing and
    // still gets a normal answer. For `all` the number is NaN, which equals no id, so only the
    // first test applies.
    for (const notice of noticesOf(world, member)) {
      if (params.id === 'all' || notice.id === Number(params.id)) notice.isRead = true;
    }
    return done('');
  });
};

/**
 * Notices from members who are apart from this one are left out, both from the list and from the
 * unread count. `filter` returns a new array, so sorting newest first does not reorder the shared
 * list.
 */
const noticesOf = (world: World, member: Member): Notice[] =>
  world.notices
    .filter(({ to, from }) => to === member.uuid && !world.areApart(to, from))
    .sort((a, b) => b.at.getTime() - a.at.getTime());

/**
 * A sender who can no longer be found gives a null `FROM`. The thread id is the notice's own, else
 * that of the thread between the two, else 0.
 */
function noticeReply(world: World, notice: Notice, viewer: Member): NotificationReply {
  const from = world.members.get(notice.from);
  return {
    id: notice.id,
    type: notice.type,
    sub_type: notice.subType,
    FROM: from ? memberReply(world, from, viewer) : null,
    desc: '',
    body: notice.body,
    isread: notice.isRead,
    time: utc(notice.at),
    object_id: notice.objectId ?? 0,
    thread_id: notice.threadId ?? world.threadBetween(notice.from, notice.to)?.id ?? 0,
    requested_contact: world.areConnected(notice.from, notice.to) ? 'accepted' : 'ignore',
  };
}

function statistics(world: World, member: Member): StatisticsReply {
  // Counts threads, not messages: two threads with three and one unread messages give 2.
  const unread = threadsOf(world, member).filter((thread) => unreadCount(thread, member.uuid) > 0);
  // What counts as new depends on the side. For entity 2 it is a pending invitation addressed to
  // her; for others it is one marked with `newFor`. Either way, an invitation whose `listedBy`
  // names the member has been seen in the list and no longer counts.
  const isNew = ({ to, status, newFor, listedBy }: World['invitations'][number]) =>
    listedBy !== member.uuid &&
    (member.entity === 2
      ? to === member.uuid && status === InvitationStatus.pending
      : newFor === member.uuid);
  const free = world.freeInvitations;
  // With this switch on, the full allowance is reported as remaining, whatever the member has
  // used.
  const hasAllLeft = world.isOn(member, 'freeInvitationsLeft');
  return {
    CONTENT: {
      STATISTICS: {
        contactrequest: world.invitations.filter(isNew).length,
        message: unread.length,
        messageservice: world.serviceMessages.filter(
          ({ to, readAt }) => to === member.uuid && !readAt,
        ).length,
        notifications: noticesOf(world, member).filter(({ isRead }) => !isRead).length,
        threadIds: unread.map(({ id }) => id),
        invitations_remain: hasAllLeft ? free : invitationsLeft(world, member),
        visit_profile_remain: world.visitsLeft(member),
        free_invitations: free,
        free_visit_profiles: FREE_VISITS,
        pause_subscription_ramadan: world.isOn(member, 'ramadanPause'),
      },
      ACTIONS: world.isOn(member, 'forceDownloadOtherApp') ? { force_download_ruzavur: 1 } : {},
    },
  };
}
