/*
 * Plays members and their devices against a running server. MemberClient signs in over REST and
 * sends its session with each request; its uuid and chatPassword are what ChatDevice.connect()
 * needs to open a chat connection for the same member. A device queues what arrives, next() takes
 * it out in order, and jsonOf() reads the content of a stanza.
 */
import axios from 'axios';
import { createElement as xml, parse, type Element } from 'ltx';
import { WebSocket } from 'ws';

import { NS } from '../chat/namespaces';
import { testAccounts, type TestAccount } from '../seed/accounts';
import type { SessionReply } from '../types';

type Fields = Record<string, string | number>;

/** One signed-in member, without the app: for tests of the server itself. */
export class MemberClient {
  constructor(
    private readonly url: string,
    public session: SessionReply['CONTENT'],
  ) {}

  static async signIn(url: string, account: TestAccount): Promise<MemberClient> {
    const { login, password } = testAccounts[account];
    const form = new URLSearchParams({ login, password });
    const { data } = await axios.post<SessionReply>(`${url}/api/v4/gate/login`, form);
    return new MemberClient(url, data.CONTENT);
  }

  get uuid(): number {
    return this.session.USER.uuid;
  }

  get chatPassword(): string {
    // The chat server takes the REST session as its password, so a renewed token needs a new
    // connection with the new value.
    return `${this.session.puk},${this.session.token}`;
  }

  get = <Reply>(path: string) => this.send<Reply>('GET', path);
  post = <Reply>(path: string, fields: Fields = {}) => this.send<Reply>('POST', path, fields);
  put = <Reply>(path: string, fields: Fields = {}) => this.send<Reply>('PUT', path, fields);

  private async send<Reply>(method: string, path: string, fields?: Fields) {
    const { status, data } = await axios.request<Reply>({
      method,
      url: `${this.url}/api${path}`,
      headers: { 'x-orvane-puk': this.session.puk, 'x-orvane-token': this.session.token },
      data: fields && new URLSearchParams(fields as Record<string, string>),
      // Every status resolves, so tests can compare a 401 or 403 instead of catching it.
      validateStatus: () => true,
    });
    return { status, body: data };
  }
}

/** One device on the chat server. */
export class ChatDevice {
  readonly received: Element[] = [];
  /**
   * Calls of next() that came before their stanza. At most one of the two queues holds anything: a
   * stanza is stored only when nobody waits, and a caller waits only when nothing is stored.
   */
  private readonly waiting: ((element: Element) => void)[] = [];

  private constructor(private readonly socket: WebSocket) {
    socket.on('message', (data: Buffer) => {
      const element = parse(data.toString());
      const next = this.waiting.shift();
      if (next) next(element);
      else this.received.push(element);
    });
  }

  static async connect(url: string, uuid: number, password: string, resource = 'test-v2') {
    const socket = new WebSocket(`${url.replace('http', 'ws')}/xmpp-websocket`, ['xmpp']);
    await new Promise((resolve, reject) => socket.once('open', resolve).once('error', reject));
    const device = new ChatDevice(socket);
    // The server answers each opening with two stanzas. Both are taken out here, or the next reply
    // read would be the wrong one.
    const open = async () => {
      device.send(xml('open', { xmlns: NS.framing, to: 'localhost' }));
      await device.next();
      await device.next();
    };
    await open();
    // SASL PLAIN: an empty identity, the uuid and the password, each part separated by a zero
    // byte.
    const login = Buffer.from(`\0${uuid}\0${password}`).toString('base64');
    device.send(xml('auth', { xmlns: NS.sasl, mechanism: 'PLAIN' }, login));
    if (!(await device.next()).is('success')) throw new Error('not-authorized');
    // XMPP starts its stream anew after signing in, and only then can a resource be bound.
    await open();
    const bind = xml('bind', { xmlns: NS.bind }, xml('resource', null, resource));
    device.send(xml('iq', { type: 'set', id: '1' }, bind));
    await device.next();
    device.send(xml('presence'));
    // Turns on copies of what the member's other devices send.
    device.send(xml('iq', { type: 'set', id: '2' }, xml('enable', { xmlns: NS.carbons })));
    await device.next();
    return device;
  }

  send(element: Element) {
    this.socket.send(element.toString());
  }

  say(to: number, json: object, ...more: Element[]) {
    const body = xml('body', null, JSON.stringify(json));
    this.send(xml('message', { type: 'chat', to: `${to}@localhost` }, body, ...more));
  }

  next(): Promise<Element> {
    const element = this.received.shift();
    return element
      ? Promise.resolve(element)
      : new Promise((resolve) => this.waiting.push(resolve));
  }

  close() {
    this.socket.terminate();
  }
}

/** The JSON of a chat message, a carbon copy or a published event. */
export function jsonOf(message: Element): Record<string, unknown> {
  // A carbon copy wraps the real message two levels deep, while an event keeps its JSON in its
  // item. With no text at all the result is an empty object.
  const copy = message.getChild('sent')?.getChild('forwarded')?.getChild('message');
  const event = message.getChild('event')?.getChild('items')?.getChild('item');
  const text = event?.getChildText('json') ?? (copy ?? message).getChildText('body');
  return JSON.parse(text ?? '{}') as Record<string, unknown>;
}
