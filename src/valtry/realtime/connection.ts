import { xml, type Client, type Element } from '@xmpp/client';

import { readSession } from '../core/stored-session';
import {
  announce,
  createClient,
  isRefusal,
  leave,
  signIn,
  STEP_TIMEOUT_MS,
  type Credentials,
} from './xmpp';

/** "disconnect" lasts until the next attempt; "offline" until somebody asks for one. */
export type ChatStatus = 'offline' | 'connecting' | 'online' | 'disconnect';

export type ChatEvent = { status: ChatStatus } | { stanza: Element } | { error: Error };

const FIRST_RETRY_MS = 1_000;
const LONGEST_RETRY_MS = 10_000;
/** Two devices under one name would throw each other out in turns; writing ends this pause. */
const DISPLACED_MS = 60_000;
const PING_EVERY_MS = 45_000;
const PING_TIMEOUT_MS = 30_000;

/** The chat password is never stored; it changes with each renewal of the session. */
async function readCredentials(): Promise<Credentials | null> {
  const session = await readSession();
  return session && { username: `${session.uuid}`, password: `${session.puk},${session.token}` };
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
      await signIn(attempt);
      await announce(attempt);
      if (this.client !== attempt) return;
      clearTimeout(this.timer);
      this.retryMs = FIRST_RETRY_MS;
      this.become('online');
      this.keepAlive();
    } catch {
      // A line that doesn't open is the network's daily bread.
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
      // The server also notices that the line has gone.
      left.send(xml('presence', { type: 'unavailable' })).catch(() => {});
    }
    leave(left);
  }

  /** Cuts the line as a failing network would: it comes back by itself. */
  drop() {
    if (this.client) this.lose(this.client);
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
  async ping(timeout = PING_TIMEOUT_MS): Promise<boolean> {
    const asked = this.client;
    if (!asked || this.status !== 'online') return false;
    const ping = xml('iq', { type: 'get' }, xml('ping', { xmlns: 'urn:xmpp:ping' }));
    try {
      await asked.iqCaller.request(ping, timeout);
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
