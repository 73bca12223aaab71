/*
 * Lets a member block, unblock and report others, or end a connection with them. Blocks are kept
 * per member as a map from the blocked uuid to the time, ended connections as a set of uuids, and
 * reports in one shared list. Blocking and ending a connection both finish in `vanish`, which
 * tells the other side; the store is changed before that call, so the refresh that follows works
 * on the new state.
 */
import { isYes } from '../http/form';
import { Refusal } from '../http/refusal';
import type { Member } from '../world/member';
import { say } from '../world/texts';
import { utc } from '../world/time';
import { memberReply } from '../world/views';
import type { World } from '../world/world';
import { done, page, type Area } from './area';

type WithUuid = { Params: { uuid: string } };

/** Keeping others away. */
export const moderationArea: Area = (app, world) => {
  app.post<WithUuid>('/v4/blacklist/ban/:uuid', ({ member, params }) => {
    // `block` refuses an unknown uuid and the member's own, so there is a name for the message by
    // the time it returns.
    const { uuid, name } = block(world, member, world.member(params.uuid));
    return { META: { uuid }, ...done(say(member.language, 'blocked', name)) };
  });

  app.get<{ Querystring: { start?: string; size?: string } }>(
    '/v4/users/bans',
    ({ member, query }) => {
      // A Map keeps the order in which keys were added, so reversing a copy puts the latest
      // additions first.
      const blocked = [...(world.blocked.get(member.uuid) ?? [])].reverse();
      const BLACKLIST = page(blocked, query, 100).map(([uuid, at]) => ({
        TO: memberReply(world, world.members.get(uuid) as Member, member),
        time: utc(at),
      }));
      return { CONTENT: { BLACKLIST } };
    },
  );

  app.delete<{ Querystring: { uuids?: string[] | string } }>(
    '/v4/users/bans',
    ({ member, query }) => {
      // Accepts one uuid or several, since a repeated query parameter arrives as an array and a
      // single one as a string.
      for (const uuid of [query.uuids ?? []].flat().map(Number)) {
        world.blocked.get(member.uuid)?.delete(uuid);
        // Runs after the deletion so that the thread is refreshed with the block already lifted.
        world.refreshThread(uuid, member);
      }
      return done(say(member.language, 'unblocked'));
    },
  );

  app.post<{ Params: { thread: string }; Body: { to?: string; blacklist?: string } }>(
    '/v3/reports/:thread',
    ({ member, body }) => {
      const reported = world.member(body.to);
      // The report is recorded before any blocking. `block` throws when the named member is
      // unknown or is the sender, and the report is then kept all the same.
      world.reports.push({ kind: 'member', by: member.uuid, details: body });
      if (isYes(body.blacklist)) block(world, member, reported);
      return {
        ...done(say(member.language, 'reported')),
        params: { to: Number(body.to), blacklist: body.blacklist },
      };
    },
  );

  app.post('/v3/ephemeralPicReport', ({ member, body }) => {
    world.reports.push({ kind: 'photo', by: member.uuid, details: body });
    return done(say(member.language, 'reported'));
  });

  type VoiceReport = { Body: { id_to?: string; is_block?: string } };
  app.post<VoiceReport>('/v3/reportVoiceMessage', ({ member, body }) => {
    world.reports.push({ kind: 'voice', by: member.uuid, details: body });
    // The reported member is looked up only when blocking is wanted; the report itself keeps the
    // raw body.
    if (isYes(body.is_block)) block(world, member, world.member(body.id_to));
    return done(say(member.language, 'reported'));
  });

  /** Ends a connection: the two no longer see each other, and it is no entry of the block list. */
  app.post<WithUuid>('/v4/profile/revert/:uuid', ({ member, params }) => {
    const other = otherThan(member, world.member(params.uuid));
    // The set is created with the first connection a member ends. `add` returns the set itself,
    // which is why the next line can store and extend it at once.
    const ended = world.endedConnections.get(member.uuid) ?? new Set<number>();
    world.endedConnections.set(member.uuid, ended.add(other.uuid));
    vanish(world, member, other);
    return done(say(member.language, 'connectionEnded', other.name));
  });
};

/**
 * Guards the actions that separate two members: the other one must exist and must not be the
 * member.
 */
function otherThan(member: Member, other: Member | undefined): Member {
  if (!other || other.uuid === member.uuid) throw new Refusal(400, 'error_try_again');
  return other;
}

/**
 * Shared by the block route and by reports that ask for a block. `set` on a Map returns the map,
 * so one line both adds the entry and stores a newly made map.
 */
function block(world: World, member: Member, named: Member | undefined): Member {
  const other = otherThan(member, named);
  const blocked = world.blocked.get(member.uuid) ?? new Map<number, Date>();
  world.blocked.set(member.uuid, blocked.set(other.uuid, new Date()));
  vanish(world, member, other);
  return other;
}

/**
 * Sends the other member a control message saying that this profile has gone, with the thread's id
 * only when the two have a thread, and then refreshes that thread on the other side.
 */
function vanish(world: World, member: Member, other: Member) {
  const threadId = world.threadBetween(member.uuid, other.uuid)?.id;
  world.post.control(other.uuid, {
    type: 'invisible_profile',
    id_from: member.uuid,
    ...(threadId && { id_thread: threadId }),
  });
  world.refreshThread(other.uuid, member);
}
