import { client, xml, type Client, type Element } from '@xmpp/client';

import { ClientConfiguration, getResource } from '../core/config';
import { readStored } from '../core/stored-session';

/** "disconnect" lasts until the next attempt; "offline" until somebody asks for one. */
export type ChatStatus = 'offline' | 'connecting' | 'online' | 'disconnect';

export type ChatEvent = { status: ChatStatus } | { stanza: Element } | { error: Error };

const FIRST_RETRY_MS = 1_000;
const LONGEST_RETRY_MS = 10_000;
/** Two devices under one name would throw each other out in turns; writing ends this pause. */
const DISPLACED_MS = 60_000;
/** For each step of connecting: a slow line needs many. */
const STEP_TIMEOUT_MS = 15_000;
const FAREWELL_TIMEOUT_MS = 2_000;
const PING_EVERY_MS = 45_000;
const PING_TIMEOUT_MS = 30_000;

interface Credentials {
  username: string;
  password: string;
}

/** The chat password is never stored; it changes with each renewal of the session. */
async function readCredentials(): Promise<Credentials | null> {
  const [puk, token, username] = await Promise.all(['puk', 'token', 'uuid'].map(readStored));
  return puk && token && username ? { username, password: `${puk},${token}` } : null;
}

function createClient(credentials: Credentials): Client {
  const configs = ClientConfiguration.getInstance().getConfigs();
  const { xmppProtocol, xmppDomain, xmppPort, deviceOS = '' } = configs;
  const created = client({
    service: `${xmppProtocol}://${xmppDomain}:${xmppPort}/xmpp-websocket`,
    domain: xmppDomain,
    resource: ['android', 'ios'].includes(deviceOS) ? getResource(configs) : undefined,
    credentials: (authenticate) => authenticate(credentials, 'PLAIN'),
    userAgent: xml('user-agent'),
    timeout: STEP_TIMEOUT_MS,
  });
  // With stream management a server holds messages for a broken line that we never resume, and
  // replays old ones. The library takes it whenever it is offered, also inside the newer sign-in.
  created.prependListener('element', (element) => {
    if (element.is('features')) element.remove('sm').remove('authentication');
  });
  // It would come back with the old password, and give up when the server stays silent.
  created.reconnect.stop();
  // What is no XML would throw out of the socket's event, where nobody catches it.
  const read = created._onData.bind(created);
  created._onData = (data) => {
    try {
      read(data);
    } catch (error) {
      created.emit('error', error as Error);
    }
  };
  return created;
}

/** One member's connection to the chat server. It comes back by itself until it is closed. */
export class ChatConnection {
  status: ChatStatus = 'offline';
  isClosed = false;
  private attempts = 0;
  private client?: Client;
  private refusedPassword?: string;
  private retryMs = FIRST_RETRY_MS;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    /** The uuid, as the device stores it. */
    readonly member: string,
    private readonly tell: (event: ChatEvent) => void,
  ) {}

  /** Connects now, unless it is connected or about to be. */
  async start() {
    if (this.isClosed || this.status === 'connecting' || this.status === 'online') return;
    clearTimeout(this.timer);
    this.become('connecting');
    const number = ++this.attempts;
    const credentials = await readCredentials();
    if (number !== this.attempts) return;
    const { username, password } = credentials ?? {};
    // Without a new session there is nothing to try.
    if (!credentials || username !== this.member || password === this.refusedPassword) {
      this.become('offline');
      return;
    }
    const attempt = createClient(credentials);
    this.client = attempt;
    attempt.on('error', (error) => this.lose(attempt, error, password));
    attempt.on('disconnect', () => this.lose(attempt));
    // Before the library looks at it, which takes its time.
    attempt.prependListener('element', (stanza) => {
      if (this.client !== attempt) return;
      if (this.status === 'connecting') this.awaitStep(attempt);
      if (stanza.is('message')) this.tell({ stanza });
    });
    this.awaitStep(attempt);
    try {
      await attempt.start();
      await announce(attempt);
      if (this.client !== attempt) return;
      clearTimeout(this.timer);
      this.retryMs = FIRST_RETRY_MS;
      this.become('online');
      this.keepAlive();
    } catch {
      this.lose(attempt);
    }
  }

  /** Stays away until it is started again. */
  stop() {
    clearTimeout(this.timer);
    this.attempts += 1;
    const { client: left, status } = this;
    this.client = undefined;
    this.become('offline');
    if (!left) return;
    if (status === 'online') {
      left.send(xml('presence', { type: 'unavailable' })).catch(() => {});
    }
    leave(left);
  }

  /** Ends it for good: the member signs out. */
  close() {
    this.isClosed = true;
    this.stop();
    this.tell({ status: 'offline' });
  }

  /** Whether it arrived, only an answer to `ping` tells. */
  send(stanza: Element): boolean {
    if (this.status !== 'online') return false;
    this.client?.send(stanza).catch(() => {});
    return true;
  }

  /** True once the server has answered: it has then taken all that was sent before. */
  async ping(): Promise<boolean> {
    const asked = this.client;
    if (!asked || this.status !== 'online') return false;
    const ping = xml('iq', { type: 'get' }, xml('ping', { xmlns: 'urn:xmpp:ping' }));
    try {
      await asked.iqCaller.request(ping, PING_TIMEOUT_MS);
    } catch (error) {
      // A refusal is an answer, too.
      if (!isRefusal(error)) this.lose(asked);
    }
    return this.client === asked;
  }

  private awaitStep(attempt: Client) {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.lose(attempt), STEP_TIMEOUT_MS);
  }

  private keepAlive() {
    this.timer = setTimeout(async () => {
      if (await this.ping()) this.keepAlive();
    }, PING_EVERY_MS);
  }

  private lose(lost: Client, error?: Error, password?: string) {
    if (this.client !== lost) return;
    clearTimeout(this.timer);
    this.client = undefined;
    leave(lost);
    this.become('disconnect');
    // Without a condition it only says that the network failed.
    if (error && 'condition' in error) this.tell({ error });
    if (String(error).includes('Error: not-authorized')) {
      // The session may have been renewed since: then the new password is tried at once.
      this.refusedPassword = password;
      void this.start();
      return;
    }
    const isDisplaced = error && 'condition' in error && error.condition === 'conflict';
    this.timer = setTimeout(() => void this.start(), isDisplaced ? DISPLACED_MS : this.retryMs);
    this.retryMs = Math.min(this.retryMs * 2, LONGEST_RETRY_MS);
  }

  private become(status: ChatStatus) {
    if (this.status === status) return;
    this.status = status;
    this.tell({ status });
  }
}

function leave(client: Client) {
  // Nothing that somebody still waits for on it will come.
  const over = new Error('The connection is over');
  client.emit('error', over);
  client.iqCaller.handlers.forEach(({ reject }) => reject(over));
  client.timeout = FAREWELL_TIMEOUT_MS;
  client.stop().catch(() => {});
}

const isRefusal = (error: unknown) => (error as Error)?.name === 'StanzaError';

/** From the answer on, whatever is sent to the member arrives here, also what other devices send. */
async function announce(online: Client) {
  await online.send(xml('presence'));
  const enable = xml('enable', { xmlns: 'urn:xmpp:carbons:2' });
  await online.iqCaller.request(xml('iq', { type: 'set' }, enable)).catch((error) => {
    if (!isRefusal(error)) throw error;
  });
}
