/*
 * Runs one call between two members, each of whom may have several devices in it. A device joins,
 * which gives it a session, and then publishes its track; the first to do so becomes its member's
 * speaker. The speakers decide whose sound is passed on and which device's loss ends the call. The
 * state goes from ringing to talking or straight to over, and `finish` is the step that signals
 * the end, writes the row and closes the connections a little later.
 */
import { randomUUID } from 'node:crypto';

import { Refusal } from '../http/refusal';
import type { Member } from '../world/member';
import { deliver } from '../world/messaging';
import type { Thread } from '../world/records';
import { memberReply } from '../world/views';
import type { World } from '../world/world';
import { EndPoint } from './end-point';

/** One device in a call. */
export interface Session {
  id: string;
  member: Member;
  resourceId: unknown;
  endPoint: EndPoint;
  /** Once it has published its microphone. */
  trackName?: string;
}

const UNTIL_ANSWERED = 60_000;
/** Devices close their connections themselves, once they have heard of the end. */
const LINGER = 3_000;

/**
 * 65,000 ms gives "01:05"; from one hour on the hours are shown too, so 3,725,000 ms gives
 * "01:02:05".
 */
const clock = (ms: number) => new Date(ms).toISOString().slice(ms < 3_600_000 ? 14 : 11, 19);

/** A call between two members, from the first ring to its row in their conversation. */
export class Call {
  readonly id = randomUUID();
  readonly sessions = new Map<string, Session>();
  state: 'ringing' | 'talking' | 'over' = 'ringing';
  /** The device of each member whose voice the other gets. */
  private readonly speakers = new Map<Member, Session>();
  private readonly timers: NodeJS.Timeout[] = [];
  private answeredAt = 0;

  constructor(
    private readonly world: World,
    private readonly thread: Thread,
    readonly uuid: string,
    readonly caller: Member,
    readonly callee: Member,
  ) {
    // Answering doesn't clear this timer, so it has to look at the state when it fires.
    this.after(UNTIL_ANSWERED, () => this.state === 'ringing' && this.abort());
  }

  has = (member: Member) => member === this.caller || member === this.callee;

  /**
   * Expects one of the two members: anybody who isn't the caller gets the caller back.
   */
  other = (member: Member) => (member === this.caller ? this.callee : this.caller);

  /**
   * The callbacks name `session` before it exists. That holds because the end point gets its first
   * offer only after `join` has returned. The speaker is looked up for each packet, so `accept`
   * switches the sound by replacing one entry.
   */
  async join(member: Member, resourceId: unknown) {
    const endPoint: EndPoint = await EndPoint.open({
      onSound: (packet) => {
        if (this.speakers.get(member) !== session) return;
        for (const listener of this.sessions.values())
          if (listener.member !== member) listener.endPoint.play(packet, endPoint);
      },
      onDeath: () => this.leave(session),
    });
    const session: Session = { id: randomUUID(), member, resourceId, endPoint };
    this.sessions.set(session.id, session);
    return session;
  }

  /** Of the callee's devices the caller hears of the first; the one that answers takes its place. */
  publish(session: Session, trackName: string) {
    // Set also for a device that doesn't become the speaker, because `accept` takes only sessions
    // that have a track.
    session.trackName = trackName;
    if (this.speakers.has(session.member)) return;
    this.speakers.set(session.member, session);
    const objects = [{ sessionId: session.id, trackId: trackName }];
    this.signal(this.other(session.member), 'add_track', { objects });
  }

  /** Whether this is the track that the member was told to pull. */
  offers(member: Member, sessionId: unknown, trackName: unknown) {
    const source = this.sessions.get(String(sessionId));
    return source?.member === this.other(member) && source.trackName === trackName;
  }

  accept(member: Member, resourceId: unknown, identify: unknown) {
    // A device that joined twice under one resource id is taken by its newest session that has
    // published.
    const session = [...this.sessions.values()].findLast(
      (one) => one.member === member && one.resourceId === resourceId && one.trackName,
    );
    if (this.state !== 'ringing' || member !== this.callee || !session)
      throw new Refusal(409, 'error_try_again');
    this.state = 'talking';
    this.answeredAt = Date.now();
    // Replaces the device that published first, so from here on the caller hears the one that
    // answered, and the call rests on it.
    this.speakers.set(member, session);
    this.signal(this.caller, 'accept');
    this.signal(this.callee, 'accept_response', { identify });
  }

  hangUp(session: Session, action: unknown) {
    const { member } = session;
    // Only the callee can refuse, and only while it rings. A later 'deny' falls through to
    // `leave`.
    const isRefusal = action === 'deny' && member === this.callee && this.state === 'ringing';
    if (isRefusal) this.finish([this.caller, 'deny'], [this.callee, 'cancel']);
    else if ((action === 'end' || action === 'cancel') && this.restsOn(session))
      this.finish([this.other(member), action]);
    else this.leave(session);
  }

  /**
   * The signal comes from the partner of `to`, whoever caused it. `fields` are spread last, so
   * they would replace a default of the same name.
   */
  signal(to: Member, action: string, fields: object = {}) {
    const from = this.other(to);
    const { id, uuid, caller, thread, world } = this;
    const json = {
      type: 'call',
      body: '',
      id_thread: thread.id,
      id_from: from.uuid,
      id_to: to.uuid,
      pseudo_from: from.name,
      avatar: memberReply(world, from, to).thumbnail,
      call: { action, id, uuid, by: caller.uuid, date: new Date().toISOString(), ...fields },
    };
    world.deliverChat({ from: from.uuid, to: to.uuid, threadId: thread.id, json });
  }

  abort() {
    this.finish([this.caller, 'force_end'], [this.callee, 'force_end']);
  }

  close() {
    // Closing a connection can report its death, which leads back to `finish`. Being over already
    // makes that a no-op, so no second row is written.
    this.state = 'over';
    for (const timer of this.timers) clearTimeout(timer);
    for (const { endPoint } of this.sessions.values()) endPoint.close();
  }

  /** A device that rings without answering can go, and the call goes on. */
  private restsOn(session: Session) {
    // The caller's part hangs on any of its sessions, also while it rings. A callee's device
    // counts only once it has answered.
    if (session.member === this.caller) return true;
    return this.state === 'talking' && this.speakers.get(this.callee) === session;
  }

  private leave(session: Session) {
    if (this.restsOn(session)) this.finish([this.other(session.member), 'force_end']);
  }

  private finish(...signals: [to: Member, action: string][]) {
    if (this.state === 'over') return;
    // Has to be read before the state changes, as the agreement and the row both depend on it.
    const hasTalked = this.state === 'talking';
    this.state = 'over';
    for (const [to, action] of signals) this.signal(to, action);
    const agreement = this.thread.call;
    // An agreement for one call is used up by talking; a missed call leaves it in force.
    if (hasTalked && agreement.isForOneCall) {
      Object.assign(agreement, { status: 'none', isForOneCall: false });
      agreement.hiddenNotices.clear();
    }
    this.writeRow(hasTalked);
    this.after(LINGER, () => this.close());
  }

  /**
   * The row runs from caller to callee, whoever hung up. A missed call has type 3 and the time
   * "00:00".
   */
  private writeRow(hasTalked: boolean) {
    const { world, thread, caller, callee } = this;
    const row = world.store(thread, {
      from: caller.uuid,
      to: callee.uuid,
      body: '',
      type: hasTalked ? 2 : 3,
      options: {
        call_status: hasTalked ? 'ended' : 'missed',
        call_time: clock(hasTalked ? Date.now() - this.answeredAt : 0),
        call_end_at: Math.floor(Date.now() / 1000),
        id_from: caller.uuid,
        id_to: callee.uuid,
      },
    });
    deliver(world, caller, callee, thread, row, 'call');
    deliver(world, callee, caller, thread, row, 'call');
  }

  /**
   * `unref` keeps a waiting timer from holding the process open.
   */
  private after(ms: number, act: () => unknown) {
    this.timers.push(setTimeout(act, ms).unref());
  }
}
