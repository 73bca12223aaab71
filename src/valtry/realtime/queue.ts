import type { Element } from '@xmpp/client';

import { pauseAfter } from '../core/pauses';
import type { ChatConnection, ChatStatus } from './connection';

export interface PostReply {
  threadId?: number;
  /** Nobody answered, or only for now: the same parcel may go again. */
  canRetry?: boolean;
}

/** What a member sends to a partner. */
export interface Parcel<Reply> {
  /** The member who sends it: it never goes out under another's session. */
  from: number | string;
  to: number | string;
  /** 0 before the conversation has a thread. */
  threadId: number;
  /** By which the server's copy is known. A reaction has none, and does no harm twice. */
  uuid?: string;
  /** An earlier run of the app may have sent it. */
  isDoubtful?: boolean;
  /** The way over the chat server. What has none, and a first message, is posted. */
  write?: (threadId: number) => Element;
  post: (threadId: number) => Promise<Reply>;
  /** What the server took since this parcel was made, by uuid; null when it didn't say. */
  lookUp: () => Promise<Map<string | undefined, Reply> | null>;
}

export interface Outcome<Reply> {
  threadId: number;
  /** Of a parcel that was posted, or found on the server. */
  reply?: Reply;
  /** What went wrong before the server could answer; it would go wrong again. */
  error?: unknown;
  /** The chat server didn't take it. */
  isRefused?: boolean;
}

interface Entry {
  parcel: Parcel<PostReply>;
  settle: (outcome: Outcome<PostReply>) => void;
  /** It went out, and nobody said whether it arrived. */
  isDoubtful?: boolean;
}

/**
 * What is on its way to one partner, in its order, by whichever way is open. The server may keep
 * repeats: what nobody confirmed is looked for in the thread before it goes again.
 */
export class Queue {
  private line?: ChatConnection;
  private threadId = 0;
  private waiting: Entry[] = [];
  /** Written to the chat server, which hasn't confirmed them yet. */
  private written: Entry[] = [];
  private refusals = 0;
  private failures = 0;
  private isAsking = false;
  private isPinging = false;
  private pause?: ReturnType<typeof setTimeout>;

  constructor(readonly member: string) {}

  add<Reply extends PostReply>(parcel: Parcel<Reply>): Promise<Outcome<Reply>> {
    const { isDoubtful } = parcel;
    return new Promise((settle) =>
      this.waiting.push({ parcel, settle, isDoubtful } as unknown as Entry),
    );
  }

  use(line: ChatConnection) {
    this.line = line;
    this.advance();
  }

  /** What wasn't confirmed on a broken line is taken back; a new line ends every pause. */
  follow(status: ChatStatus) {
    if (status === 'online') {
      this.failures = 0;
      this.endPause();
    } else {
      for (const entry of this.written) entry.isDoubtful = Boolean(entry.parcel.uuid);
      this.waiting.unshift(...this.written.splice(0));
      this.refusals = 0;
      this.isPinging = false;
    }
    this.advance();
  }

  refuse() {
    if (this.refusals < this.written.length) this.refusals += 1;
  }

  close() {
    this.line = undefined;
    this.endPause();
  }

  private advance() {
    while (this.line && this.waiting.length > 0 && !this.isAsking && !this.pause) {
      const [entry] = this.waiting;
      const { write, threadId: given } = entry.parcel;
      const threadId = given || this.threadId;
      if (!entry.isDoubtful && write && threadId && this.line.send(write(threadId))) {
        this.written.push(entry);
        this.waiting.shift();
        void this.confirm(this.line);
      } else if (this.written.length > 0) {
        // It mustn't overtake what is on the other way; the confirmation goes on with it.
        return;
      } else {
        void this.ask(entry.isDoubtful ? this.clearDoubts(entry) : this.post(entry, threadId));
      }
    }
  }

  /** One request at a time; after one without an answer the pauses grow. */
  private async ask(request: Promise<boolean>) {
    this.isAsking = true;
    const isAnswered = await request;
    this.isAsking = false;
    if (isAnswered) {
      this.failures = 0;
      this.advance();
    } else if (this.line) {
      this.pause = setTimeout(() => (this.endPause(), this.advance()), pauseAfter(this.failures++));
    }
  }

  private endPause() {
    clearTimeout(this.pause);
    this.pause = undefined;
  }

  private async post(entry: Entry, threadId: number): Promise<boolean> {
    const { reply, error } = await entry.parcel.post(threadId).then(
      (reply) => ({ reply, error: undefined }),
      (error: unknown) => ({ reply: undefined, error }),
    );
    if (reply?.canRetry) {
      entry.isDoubtful = Boolean(entry.parcel.uuid);
      return false;
    }
    this.waiting.shift();
    this.finish(entry, { reply, error });
    return true;
  }

  private async clearDoubts(first: Entry): Promise<boolean> {
    const taken = await first.parcel.lookUp();
    if (!taken) return false;
    this.waiting = this.waiting.filter((entry) => {
      const reply = entry.isDoubtful ? taken.get(entry.parcel.uuid) : undefined;
      entry.isDoubtful = false;
      if (reply) this.finish(entry, { reply });
      return !reply;
    });
    return true;
  }

  /** The answer to a ping confirms all that was written before it. */
  private async confirm(line: ChatConnection) {
    if (this.isPinging) return;
    this.isPinging = true;
    const count = this.written.length;
    if (!(await line.ping())) return;
    this.isPinging = false;
    // A refusal doesn't say which message it means; after the first the others fare no better.
    const taken = count - this.refusals;
    this.refusals = Math.max(0, -taken);
    this.written
      .splice(0, count)
      .forEach((entry, index) => this.finish(entry, { isRefused: index >= taken }));
    if (this.written.length > 0) void this.confirm(line);
    this.advance();
  }

  private finish({ parcel, settle }: Entry, outcome: Omit<Outcome<PostReply>, 'threadId'>) {
    this.threadId = outcome.reply?.threadId || parcel.threadId || this.threadId;
    // After the logout an answer is for nobody.
    if (this.line) settle({ ...outcome, threadId: this.threadId });
  }
}
