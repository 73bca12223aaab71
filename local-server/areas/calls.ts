import { Refusal } from '../http/refusal';
import type { Member } from '../world/member';
import type { CallStatus, Thread } from '../world/records';
import { say } from '../world/texts';
import { memberReply } from '../world/views';
import { done, type Area } from './area';

type ToMember<Body> = { Params: { uuid: string }; Body: Body };

const STATES: Record<number, CallStatus> = {
  0: 'pending',
  1: 'accepted',
  2: 'rejected',
  3: 'none',
};

/** Whether two members may call each other. The calls themselves need a relay, not built yet. */
export const callArea: Area = (app, world) => {
  const find = (member: Member, uuid: string): [Thread, Member] => {
    const thread = world.threadBetween(member.uuid, Number(uuid));
    if (!thread) throw new Refusal(403, say(member.language, 'cannotWrite'));
    return [thread, world.partner(thread, member)];
  };
  const announce = (member: Member, partner: Member, status: CallStatus) =>
    world.publish(partner.uuid, {
      type: 'call_request',
      sub_type: status,
      id_from: member.uuid,
      profile_from: memberReply(world, member, partner),
      body: say(partner.language, status === 'pending' ? 'callAsked' : 'callAnswered', member.name),
    });

  app.post<ToMember<{ state?: number }>>('/v4/call/verify/:uuid', ({ member, params, body }) => {
    const [{ call }, partner] = find(member, params.uuid);
    const status = STATES[Number(body.state)];
    const isAnswer = status === 'accepted' || status === 'rejected';
    if (!status || (isAnswer && call.by !== partner.uuid))
      throw new Refusal(400, 'error_try_again');
    call.status = status;
    if (status === 'pending') call.by = member.uuid;
    call.hiddenNotices.clear();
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
    if (isBlocked) call.blockedBy.add(member.uuid);
    else call.blockedBy.delete(member.uuid);
    announce(member, partner, isBlocked ? 'deactivated' : 'reactivated');
    return done('');
  });

  app.post('/v4/call/feedback/:uuid', () => done(''));
};
