/*
 * Opens the calls to devices over HTTP. The caller posts an offer with `toId`, which creates the
 * call and rings the callee; the callee's devices post theirs without it and join the call that is
 * live. Each then publishes its own track or pulls its partner's, and later accepts or ends. The
 * routes check who asks and what exists, while the call itself keeps the state.
 */
import type { Area } from '../areas/area';
import { Refusal } from '../http/refusal';
import type { Member } from '../world/member';
import { mayWrite } from '../world/messaging';
import { Call } from './call';
import type { Description } from './end-point';

interface Step {
  Params: { callId: string };
  Body: {
    toId?: number;
    uuid?: string;
    sessionId?: string;
    resourceId?: string;
    identify?: string;
    action?: string;
    sessionDescription?: Description;
    tracks?: { location?: string; mid?: string; sessionId?: string; trackName?: string }[];
  };
}

const notFound = () => new Refusal(404, 'error_try_again');

/**
 * The offer must have an audio line. One without it is refused before a connection sees it.
 */
function readOffer({ sessionDescription: offer }: Step['Body']) {
  if (offer?.type !== 'offer' || !/^m=audio /m.test(offer.sdp))
    throw new Refusal(400, 'error_invalid_request');
  return offer;
}

/** Carries the sound of calls, and tells each side what the other did. */
export const relayArea: Area = (app, world) => {
  // Calls stay in the map once they are over, so later requests still find them and the state has
  // to be checked.
  const calls = new Map<string, Call>();
  app.addHook('onClose', async () => calls.forEach((call) => call.close()));

  const liveCallOf = (member: Member) =>
    [...calls.values()].find((call) => call.state !== 'over' && call.has(member));

  /** To anybody but its two members a call doesn't exist. */
  function findCall(member: Member, id: string) {
    const call = calls.get(id);
    if (!call?.has(member)) throw notFound();
    return call;
  }

  // A session of the partner is answered like one that doesn't exist, so nobody acts through
  // another member's device.
  function findSession(call: Call, member: Member, id = '') {
    const session = call.sessions.get(id);
    if (session?.member !== member) throw notFound();
    return session;
  }

  // Gives either a new call or the reason why there is none. Permission comes before the busy
  // checks, so only a member who may call learns that the callee is busy. Nothing is awaited
  // between those checks and `calls.set`, so two requests at once can't both place a call for the
  // same member.
  function place(caller: Member, toId: number, uuid = '') {
    const callee = world.member(toId);
    const thread = callee && world.threadBetween(caller.uuid, callee.uuid);
    if (!callee || thread?.call.status !== 'accepted' || !mayWrite(world, caller, callee))
      return { is_blocking: true };
    if (liveCallOf(caller)) return { busy: true, is_me: true };
    if (liveCallOf(callee)) return { busy: true, is_me: false };
    const call = new Call(world, thread, uuid, caller, callee);
    calls.set(call.id, call);
    return call;
  }

  app.post<Step>('/v3/calls', async ({ member, body }) => {
    // Read before `place`, so that a bad offer leaves no call behind that would keep both members
    // busy.
    const offer = readOffer(body);
    const call = body.toId ? place(member, body.toId, body.uuid) : liveCallOf(member);
    if (call && !(call instanceof Call)) return { data: call };
    if (!call || (body.uuid && body.uuid !== call.uuid)) throw notFound();
    const session = await call.join(member, body.resourceId);
    const { sessionDescription } = await session.endPoint.answer(offer);
    // The callee is rung only after the caller's offer was answered; if that fails, no device
    // rings.
    if (body.toId) call.signal(call.callee, 'new');
    return { data: { sessionId: session.id, callId: call.id, sessionDescription } };
  });

  app.post<Step>('/v3/calls/:callId/tracks', async ({ member, params, body }) => {
    const call = findCall(member, params.callId);
    const session = findSession(call, member, body.sessionId);
    const { location, mid, sessionId, trackName } = body.tracks?.[0] ?? {};
    // 'local' means that the device sends its own microphone; anything else asks for the partner's
    // track.
    const isOwn = location === 'local';
    if (call.state === 'over' || !trackName) throw notFound();
    if (!isOwn && !call.offers(member, sessionId, trackName)) throw notFound();
    const answer = await session.endPoint.answer(readOffer(body));
    // Published after the answer, so the partner hears of the track only once this side's
    // description is settled.
    if (isOwn) call.publish(session, trackName);
    // For its own track the device gets back the `mid` it sent. For a pulled one it is the line on
    // which the relay sends.
    return {
      data: {
        sessionDescription: answer.sessionDescription,
        tracks: [{ mid: isOwn ? mid : answer.mid, trackName }],
        requiresImmediateRenegotiation: false,
      },
    };
  });

  app.put<Step>('/v3/calls/:callId/accept', ({ member, params, body }) => {
    findCall(member, params.callId).accept(member, body.resourceId, body.identify);
    return { data: { callId: params.callId } };
  });

  app.put<Step>('/v3/calls/:callId/end', ({ member, params, body }) => {
    const call = findCall(member, params.callId);
    call.hangUp(findSession(call, member, body.sessionId), body.action);
    return { data: { requiresImmediateRenegotiation: false } };
  });

  // This relay never makes an offer, so that there is no answer to take.
  app.put<Step>('/v3/calls/:callId/renegotiate', ({ member, params }) => {
    findCall(member, params.callId);
    throw new Refusal(409, 'error_try_again');
  });
};
