import { watchSession } from './stored-session';

/** For each address the last write that was asked for; it never rejects. */
const lastWrites = new Map<string, Promise<unknown>>();

/** Writes to one address reach the server in their order. Those of a member who has left don't. */
export function writeInOrder<Answer>(address: string, write: () => Promise<Answer>) {
  const checkSession = watchSession();
  const answer = (lastWrites.get(address) ?? Promise.resolve()).then(checkSession).then(write);
  lastWrites.set(address, answer.then(ignore, ignore));
  return answer;
}

const ignore = () => {};

/** A reading waits for the writes to its address, and is repeated when one has overtaken it. */
export async function readInOrder<Answer>(address: string, read: () => Promise<Answer>) {
  const checkSession = watchSession();
  for (;;) {
    const lastWrite = lastWrites.get(address);
    if (lastWrite) await lastWrite.then(checkSession);
    const answer = await read();
    if (lastWrites.get(address) === lastWrite) return answer;
  }
}
