import { watchSession } from './stored-session';

/** Whom or what a write concerns. */
export type Subject = number | string;

/** When the last write of a line has ended, and when all to an address have; none rejects. */
const ends = new Map<string, Promise<unknown>>();

/** These lists also change by writes to other addresses, which begin alike. */
const findList = (address: string) =>
  /^\/api\/v4\/(invitation|notification|photos|service-messages)\b/.exec(address)?.[0] ?? address;

/** How often each list has changed. */
const changes = new Map<string, number>();

/** Whoever is loading the list at this address loads it again: the answer may lack the change. */
export function noteChange(address: string) {
  const list = findList(address);
  changes.set(list, (changes.get(list) ?? 0) + 1);
}

/**
 * Writes of one line reach the server in their order: those to one address and, where it names
 * nobody, about the same subject. Those of a member who has left don't.
 */
export function writeInOrder<Answer>(
  address: string,
  about: Subject | undefined,
  write: () => Promise<Answer>,
) {
  const checkSession = watchSession();
  const line = `${address} ${about ?? ''}`;
  const answer = (ends.get(line) ?? Promise.resolve()).then(checkSession).then(write);
  const note = () => noteChange(address);
  const end = answer.then(note, note);
  ends.set(line, end);
  ends.set(address, Promise.all([ends.get(address), end]).then(ignore));
  return answer;
}

const ignore = () => {};

/** A reading waits for the writes to its address, and is repeated when a change has overtaken it. */
export async function readInOrder<Answer>(address: string, read: () => Promise<Answer>) {
  const checkSession = watchSession();
  const list = findList(address);
  for (;;) {
    const writes = ends.get(address);
    if (writes) await writes.then(checkSession);
    const before = changes.get(list);
    const answer = await read();
    if (ends.get(address) === writes && changes.get(list) === before) return answer;
  }
}
