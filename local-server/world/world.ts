import { randomUUID } from 'node:crypto';

import type { UploadedFile } from '../http/form';
import { OutsideServices } from '../lab/services';
import { Books } from '../payments/books';
import { isPremium, type Member } from './member';
import { nobodyListens, type Post } from './post';
import {
  InvitationStatus,
  type ChatMessage,
  type Invitation,
  type Notice,
  type Report,
  type ServiceMessage,
  type Thread,
} from './records';
import { say, type ServerText } from './texts';
import { memberReply } from './views';
import { Sessions, type Session } from './sessions';
import { Network, type MemberSwitch } from './switches';

export type Brand = 'selvane' | 'vindara';

type NewMessage = Pick<ChatMessage, 'from' | 'to' | 'body'> & Partial<ChatMessage>;

export const FREE_VISITS = 50;

const pairKey = (one: number, other: number) =>
  one < other ? `${one} ${other}` : `${other} ${one}`;

export class World {
  readonly members = new Map<number, Member>();
  readonly sessions = new Sessions();
  readonly invitations: Invitation[] = [];
  readonly threads = new Map<number, Thread>();
  /** Members' messages by thread, author and uuid, to know a repeat. */
  readonly sent = new Map<string, ChatMessage>();
  readonly notices: Notice[] = [];
  readonly serviceMessages: ServiceMessage[] = [];
  readonly reports: Report[] = [];
  /** Who blocked whom, and when. */
  readonly blocked = new Map<number, Map<number, Date>>();
  /** Who ended their connection with whom. */
  readonly endedConnections = new Map<number, Set<number>>();
  /** Members who were passed over and don't come up again. */
  readonly skipped = new Map<number, Set<number>>();
  readonly visits = new Map<number, Set<number>>();
  /** Photos and voices sent in conversations, by their ids. */
  readonly files = new Map<string, UploadedFile>();
  /** Codes under way, by the id of their request: the phone number or e-mail they went to. */
  readonly codes = new Map<string, string>();
  /** People at the test identity provider, by the token that it gave out. */
  readonly identities = new Map<string, { id: string; email: string; provider: string }>();
  readonly services = new OutsideServices();
  readonly books = new Books();
  readonly network = new Network();
  readonly promotionStart = new Date();
  maintenance = false;
  /** Turns new visitors away, as if they came through a VPN. */
  refusesVpn = false;
  /** No selfie passes the face check. */
  refusesFaces = false;
  /** Keeps a message that is sent twice as two: nothing promises that the real one doesn't. */
  keepsRepeats = false;
  post: Post = nobodyListens;

  private readonly threadsByPair = new Map<string, Thread>();
  private readonly switches = new Map<number, Set<MemberSwitch>>();
  private lastId = 1000;

  constructor(readonly brand: Brand) {}

  /** Invitations a day for men without a pass. */
  get freeInvitations(): number {
    return this.brand === 'vindara' ? 15 : 10;
  }

  nextId = () => ++this.lastId;

  /** Browsers keep pictures by their address, so that a restart mustn't give out the same again. */
  nextPhotoId = () => Math.floor(Date.now() / 1000) * 100 + (this.nextId() % 100);

  member(uuid: unknown): Member | undefined {
    return this.members.get(Number(uuid));
  }

  memberByLogin(login: string): Member | undefined {
    const wanted = login.trim().toLowerCase();
    return [...this.members.values()].find(
      ({ email, phone }) => email.toLowerCase() === wanted || (phone !== '' && phone === wanted),
    );
  }

  sessionOf(headers: Record<string, unknown>): Session | undefined {
    return this.sessions.find(
      String(headers['x-orvane-puk'] ?? ''),
      String(headers['x-orvane-token'] ?? ''),
    );
  }

  seen(member: Member) {
    member.lastSeen = new Date();
  }

  isOn(member: Member, name: MemberSwitch): boolean {
    return this.switches.get(member.uuid)?.has(name) ?? false;
  }

  switchesOf(uuid: number): MemberSwitch[] {
    return [...(this.switches.get(uuid) ?? [])];
  }

  turn(uuid: number, name: MemberSwitch, on: boolean) {
    const switches = this.switches.get(uuid) ?? new Set();
    this.switches.set(uuid, switches);
    if (on) switches.add(name);
    else switches.delete(name);
  }

  threadBetween(one: number, other: number): Thread | undefined {
    return this.threadsByPair.get(pairKey(one, other));
  }

  /** The last invitation between two members, whoever sent it. */
  invitationBetween(one: number, other: number): Invitation | undefined {
    return this.invitations.findLast(
      ({ from, to }) => (from === one && to === other) || (from === other && to === one),
    );
  }

  /** Whether two members may write to each other. */
  areConnected(one: number, other: number): boolean {
    return (
      this.threadBetween(one, other) !== undefined ||
      this.invitationBetween(one, other)?.status === InvitationStatus.accepted
    );
  }

  /** Profiles that a member may still look at today. */
  visitsLeft(member: Member): number {
    if (isPremium(member)) return 1_000_000;
    return Math.max(0, FREE_VISITS - (this.visits.get(member.uuid)?.size ?? 0));
  }

  hasBlocked(one: number, other: number): boolean {
    return this.blocked.get(one)?.has(other) ?? false;
  }

  hasEnded(one: number, other: number): boolean {
    return this.endedConnections.get(one)?.has(other) ?? false;
  }

  /** Those with whom a member's connection was ended, by either side. */
  formerConnections(uuid: number): number[] {
    return [...this.members.keys()].filter(
      (other) => this.hasEnded(uuid, other) || this.hasEnded(other, uuid),
    );
  }

  areApart(one: number, other: number): boolean {
    const shuns = (from: number, to: number) =>
      this.hasBlocked(from, to) || this.hasEnded(from, to);
    return shuns(one, other) || shuns(other, one);
  }

  /** An event for another member, on every device. */
  publish(to: number, event: object) {
    this.post.event(to, event);
  }

  /** Makes a member's app ask again what it may do in the conversation with this partner. */
  refreshThread(to: number, partner: Member) {
    this.publish(to, { type: 'refresh_thread', id_from: partner.uuid });
  }

  deliverChat(message: Parameters<Post['chat']>[0]) {
    this.post.chat(message);
  }

  /** The member on the other end of an invitation or a conversation. */
  other({ from, to }: { from: number; to: number }, uuid: number): Member {
    return this.members.get(from === uuid ? to : from) as Member;
  }

  partner({ members: [one, other] }: Thread, member: Member): Member {
    return this.members.get(one === member.uuid ? other : one) as Member;
  }

  addInvitation(from: Member, to: Member, fields: Partial<Invitation> = {}): Invitation {
    const at = fields.createdAt ?? new Date();
    const invitation: Invitation = {
      id: this.nextId(),
      from: from.uuid,
      to: to.uuid,
      initBy: from.entity,
      message: '',
      isSuper: false,
      status: InvitationStatus.pending,
      createdAt: at,
      updatedAt: at,
      ...fields,
    };
    this.invitations.push(invitation);
    return invitation;
  }

  openThread(one: number, other: number): Thread {
    const known = this.threadBetween(one, other);
    if (known) return known;
    const thread: Thread = {
      id: this.nextId(),
      members: [one, other],
      messages: [],
      updatedAt: new Date(),
      isSuper: false,
      hiddenFor: new Set(),
      revealedBy: new Set(),
      call: { status: 'none', blockedBy: new Set(), hiddenNotices: new Map() },
    };
    this.threads.set(thread.id, thread);
    this.threadsByPair.set(pairKey(one, other), thread);
    return thread;
  }

  keepFile(file: UploadedFile): string {
    const id = randomUUID();
    this.files.set(id, file);
    return id;
  }

  store(thread: Thread, message: NewMessage): ChatMessage {
    const stored: ChatMessage = {
      id: this.nextId(),
      sentAt: new Date(),
      isRead: false,
      type: 1,
      ...message,
      options: { uuid: randomUUID(), ...message.options },
    };
    thread.messages.push(stored);
    thread.updatedAt = stored.sentAt;
    thread.hiddenFor.clear();
    return stored;
  }

  /** A line in the member's notifications, and the event that puts it there at once. */
  notify(to: Member, from: Member, news: { type: string; subType: string; text: ServerText }) {
    const body = say(to.language, news.text, from.name);
    const notice: Notice = {
      id: this.nextId(),
      to: to.uuid,
      from: from.uuid,
      type: news.type,
      subType: news.subType,
      body,
      isRead: false,
      at: new Date(),
    };
    this.notices.push(notice);
    this.publish(to.uuid, {
      type: news.type,
      sub_type: news.subType,
      id: notice.id,
      id_from: from.uuid,
      pseudo_from: from.name,
      profile_from: memberReply(this, from, to),
      body,
    });
  }
}
