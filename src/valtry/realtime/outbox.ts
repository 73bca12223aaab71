import type { Element } from '@xmpp/client';

import type { ChatConnection } from './connection';

/** What a member sends to a partner. */
export interface Parcel<Reply> {
  /** The member who sends it: it never goes out under another's session. */
  from: number | string;
  to: number | string;
  /** 0 before the conversation has a thread. */
  threadId: number;
  /** The way over the chat server. What has none, and a first message, is posted. */
  write?: (threadId: number) => Element;
  post: (threadId: number) => Promise<Reply>;
}

export interface Outcome<Reply> {
  threadId: number;
  /** Of a parcel that was posted. */
  reply?: Reply;
  /** What went wrong before the server could answer; it would go wrong again. */
  error?: unknown;
  /** The chat server didn't take it. */
  isRefused?: boolean;
}

interface PostReply {
  threadId?: number;
  /** Nobody answered, or only for now: the same parcel may go again. */
  canRetry?: boolean;
}

interface Entry {
  parcel: Parcel<PostReply>;
  settle: (outcome: Outcome<PostReply>) => void;
}

interface Conversation {
  from: string;
  to: string;
  threadId: number;
  waiting: Entry[];
  /** Written to the chat server, which hasn't confirmed them yet. */
  written: Entry[];
  refusals: number;
  isPosting: boolean;
}

const RETRY_MS = 5_000;

/**
 * Brings what members send to the server, each conversation in its order. What nobody confirmed
 * goes again under the same id, by whichever way is open.
 */
class Outbox {
  private readonly conversations = new Map<string, Conversation>();
  private line?: ChatConnection;
  private isAsking = false;
  private timer?: ReturnType<typeof setTimeout>;

  send<Reply extends PostReply>(parcel: Parcel<Reply>): Promise<Outcome<Reply>> {
    const conversation = this.conversationOf(String(parcel.from), String(parcel.to));
    return new Promise((settle) => {
      conversation.waiting.push({ parcel, settle } as unknown as Entry);
      this.advance(conversation);
    });
  }

  /** The member's session is open; what another one left behind is thrown away. */
  open(line: ChatConnection) {
    this.line = line;
    for (const [key, { from }] of this.conversations) {
      if (from !== line.member) this.conversations.delete(key);
    }
    this.advanceAll();
  }

  /** The connection changed its status: what wasn't confirmed on a broken one is taken back. */
  follow(line: ChatConnection) {
    if (line !== this.line || line.status === 'connecting') return;
    clearTimeout(this.timer);
    if (line.isClosed) this.line = undefined;
    if (line.status !== 'online') {
      this.isAsking = false;
      for (const conversation of this.conversations.values()) {
        conversation.waiting.unshift(...conversation.written.splice(0));
        conversation.refusals = 0;
      }
    }
    this.advanceAll();
  }

  /** The chat server sent a message back. */
  refuse(to: string) {
    const conversation = this.conversationOf(this.line?.member ?? '', to);
    if (conversation.refusals < conversation.written.length) conversation.refusals += 1;
  }

  private advanceAll() {
    this.conversations.forEach((conversation) => this.advance(conversation));
  }

  private conversationOf(from: string, to: string): Conversation {
    const key = `${from} ${to}`;
    const known = this.conversations.get(key);
    if (known) return known;
    const started = { from, to, threadId: 0, waiting: [], written: [], refusals: 0 };
    const conversation = { ...started, isPosting: false };
    this.conversations.set(key, conversation);
    return conversation;
  }

  private advance(conversation: Conversation) {
    const { waiting, written } = conversation;
    while (waiting.length > 0 && !conversation.isPosting) {
      if (this.line?.member !== conversation.from) return;
      const { parcel } = waiting[0];
      const threadId = parcel.threadId || conversation.threadId;
      if (parcel.write && threadId && this.line.send(parcel.write(threadId))) {
        written.push(waiting.shift() as Entry);
        void this.confirm(this.line);
      } else if (written.length > 0) {
        // It mustn't overtake what is on the other way; the confirmation goes on with it.
        return;
      } else {
        void this.post(conversation, waiting[0], threadId);
      }
    }
  }

  private async post(conversation: Conversation, { parcel, settle }: Entry, threadId: number) {
    const { line } = this;
    conversation.isPosting = true;
    const { reply, error } = await parcel.post(threadId).then(
      (reply) => ({ reply, error: undefined }),
      (error: unknown) => ({ reply: undefined, error }),
    );
    conversation.isPosting = false;
    // The member has signed out meanwhile: the answer is for nobody.
    if (line !== this.line) return this.advance(conversation);
    if (reply?.canRetry) {
      clearTimeout(this.timer);
      this.timer = setTimeout(() => this.advanceAll(), RETRY_MS);
      return;
    }
    conversation.waiting.shift();
    conversation.threadId = reply?.threadId || threadId;
    settle({ threadId: conversation.threadId, reply, error });
    this.advance(conversation);
  }

  private async confirm(line: ChatConnection) {
    if (this.isAsking) return;
    this.isAsking = true;
    const sent = [...this.conversations.values()].map(
      (conversation) => [conversation, conversation.written.length] as const,
    );
    if (!(await line.ping())) return;
    this.isAsking = false;
    for (const [conversation, count] of sent) this.settle(conversation, count);
    if ([...this.conversations.values()].some(({ written }) => written.length > 0)) {
      void this.confirm(line);
    }
  }

  /** A refusal doesn't say which message it means; after the first the others fare no better. */
  private settle(conversation: Conversation, count: number) {
    const { written, refusals } = conversation;
    const confirmed = written.splice(0, count);
    const taken = count - refusals;
    conversation.refusals = 0;
    confirmed.forEach(({ parcel, settle }, index) => {
      const threadId = parcel.threadId || conversation.threadId;
      settle({ threadId, isRefused: index >= taken });
    });
    this.advance(conversation);
  }
}

export const outbox = new Outbox();
