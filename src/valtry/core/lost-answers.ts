import { briefly } from './briefly';
import { fold, foldRetriable, type Failure } from './factory';
import type { ApiResponse } from './http';
import { unanswered, watchSession, type Question } from './stored-session';

type Answer<Reply> = Promise<Reply | Failure | undefined>;

export interface Finding<Reply extends object = ApiResponse> {
  /** Asks the server what became of the request: gives the reply that got lost, or nothing. */
  findDone: (signal: AbortSignal) => Answer<Reply>;
  /** Sent again it would count again: what became of an unanswered one is asked first. */
  countsAgain?: boolean;
  /** The server may refuse it because it is done already. */
  refusesDone?: boolean;
}

const isFailure = (reply: object): reply is Failure => Boolean((reply as ApiResponse).errors);

/**
 * Sends a request, and finds out what became of it where nobody answers. As long as nobody knows, a
 * later refusal under the same `name` may mean that it is done, too.
 */
export const sendOrFind = <Reply extends object>(
  name: string,
  send: () => Answer<Reply>,
  finding: Finding<Reply>,
): Promise<Reply | Failure> => settle(name, send, finding).catch(fold);

async function settle<Reply extends object>(
  name: string,
  send: () => Answer<Reply>,
  { findDone, countsAgain, refusesDone }: Finding<Reply>,
): Promise<Reply | Failure> {
  // Another member's session must hear nothing of this one's.
  const checkSession = watchSession();
  const ask = async (question: Question) => {
    const found = await briefly(question).catch(foldRetriable);
    checkSession();
    if (!found || !isFailure(found) || !found.canRetry) unanswered.delete(name);
    return found as Reply | Failure | undefined;
  };

  const earlier = countsAgain ? unanswered.get(name) : undefined;
  const done = earlier && (await ask(earlier));
  if (done && (!isFailure(done) || done.canRetry)) return done;

  const reply = (await send().catch(foldRetriable)) || foldRetriable(undefined);
  checkSession();
  if (!isFailure(reply)) {
    unanswered.delete(name);
    return reply;
  }
  if (!reply.canRetry && !refusesDone && !unanswered.has(name)) return reply;
  if (reply.canRetry) unanswered.set(name, findDone);
  const found = await ask(findDone);
  return found && !isFailure(found) ? found : reply;
}
