import { Refusal } from '../http/refusal';
import type { Member } from '../world/member';
import type { CallPermission, CallStatus, Thread } from '../world/records';
import { say } from '../world/texts';
import { memberReply } from '../world/views';
import { done, type Area } from './area';

type ToMember<Body> = { Params: { uuid: string }; Body: Body };
type Wish = { state?: number; times?: number };

const STATES: Record<number, CallStatus> = {
  0: 'pending',
  1: 'accepted',
  2: 'rejected',
  3: 'none',
};

/** Only the one who was asked answers, and only the one who asked withdraws. */
function mayChange({ status, by }: CallPermission, wanted: CallStatus, member: Member) {
  if (wanted === 'pending') return status === 'none' || status === 'rejected';
  return status === 'pending' && (by === member.uuid) === (wanted === 'none');
}

function change(call: CallPermission, status: CallStatus) {
  call.status = status;
  call.changedAt = undefined;
  call.reactivatedBy = undefined;
  call.hiddenNotices.clear();
}

/** Whether two members may call each other, and how they liked it. */
export const callArea: Area = (app, world) => {
  const find = (member: Member, uuid: string): [Thread, Member] => {
    const thread = world.threadBetween(member.uuid, Number(uuid));
    if (!thread) throw new Refusal(403, say(member.language, 'cannotWrite'));
    return [thread, world.partner(thread, member)];
  };
  const announce = (member: Member, partner: Member, status: CallStatus) =>
    world.publish(partner.uuid, {
      type: 'call_request',
      sub_type: status === 'none' ? 'cancelled' : status,
      id_from: member.uuid,
      profile_from: memberReply(world, member, partner),
      body: say(partner.language, status === 'pending' ? 'callAsked' : 'callAnswered', member.name),
    });

  app.post<ToMember<Wish>>('/v4/call/verify/:uuid', ({ member, params, body }) => {
    const [thread, partner] = find(member, params.uuid);
    const { call } = thread;
    const status = STATES[Number(body.state)];
    if (!status || !mayChange(call, status, member)) throw new Refusal(400, 'error_try_again');
    if (status === 'pending') call.by = member.uuid;
    call.isForOneCall = status === 'accepted' && Number(body.times) === 1;
    change(call, status);
    if (status !== 'none') call.changedAt = thread.updatedAt = new Date();
    announce(member, partner, status);
    return done('');
  });

  app.put<ToMember<{ type?: number }>>('/v4/call/hide-notice/:uuid', ({ member, params, body }) => {
    const [{ call }] = find(member, params.uuid);
    const hidden = call.hiddenNotices.get(member.uuid) ?? new Set();
    call.hiddenNotices.set(member.uuid, hidden.add(Number(body.type)));
    return done('');
  });

  app.put<ToMember<{ block?: number }>>('/v4/call/access/:uuid', ({ member, params, body }) => {
    const [{ call }, partner] = find(member, params.uuid);
    const isBlocked = Number(body.block) === 1;
    if (call.status !== 'accepted' && call.status !== 'deactivated')
      throw new Refusal(400, 'error_try_again');
    if (isBlocked) call.blockedBy.add(member.uuid);
    else call.blockedBy.delete(member.uuid);
    change(call, call.blockedBy.size ? 'deactivated' : 'accepted');
    if (!isBlocked) call.reactivatedBy = member.uuid;
    world.refreshThread(partner.uuid, member);
    return done('');
  });

  app.post<ToMember<{ feeling?: string }>>(
    '/v4/call/feedback/:uuid',
    ({ member, params, body }) => {
      const [{ call }] = find(member, params.uuid);
      (call.feedback ??= []).push({ ...body, by: member.uuid });
      return done('');
    },
  );
};
