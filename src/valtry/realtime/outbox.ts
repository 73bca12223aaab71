import type { ChatConnection } from './connection';
import { Queue, type Outcome, type Parcel, type PostReply } from './queue';

/** Brings what the signed-in member sends to the server: a queue for each conversation. */
class Outbox {
  private readonly queues = new Map<string, Queue>();
  private line?: ChatConnection;

  send<Reply extends PostReply>(parcel: Parcel<Reply>): Promise<Outcome<Reply>> {
    const key = `${parcel.from} ${parcel.to}`;
    const queue = this.queues.get(key) ?? new Queue(String(parcel.from));
    this.queues.set(key, queue);
    const outcome = queue.add(parcel);
    if (this.line?.member === queue.member) queue.use(this.line);
    return outcome;
  }

  /** The member's session is open; what another one left behind is thrown away. */
  open(line: ChatConnection) {
    this.line = line;
    this.drop(({ member }) => member !== line.member);
    this.queues.forEach((queue) => queue.use(line));
  }

  /** The connection changed its status. What wasn't sent by the logout is never sent. */
  follow(line: ChatConnection) {
    if (line !== this.line) return;
    if (line.isClosed) {
      this.line = undefined;
      this.drop(() => true);
    }
    this.queues.forEach((queue) => queue.follow(line.status));
  }

  /** The chat server sent a message back. */
  refuse(to: string) {
    this.queues.get(`${this.line?.member} ${to}`)?.refuse();
  }

  private drop(isOver: (queue: Queue) => boolean) {
    for (const [key, queue] of this.queues) {
      if (!isOver(queue)) continue;
      queue.close();
      this.queues.delete(key);
    }
  }
}

export const outbox = new Outbox();
