import { briefly } from './briefly';
import { isRefusal } from './http';
import { watchSession } from './stored-session';

type Find<Reply> = () => Promise<Reply | undefined>;

/** Looks behind a failure: gives the reply if the request was done all the same. */
function orFind<Reply>(findDone: Find<Reply>) {
  const checkSession = watchSession();
  return async (failure: unknown): Promise<Reply> => {
    checkSession();
    // Where the server can't be asked, the first failure says more.
    const late = await briefly(findDone()).catch(() => undefined);
    if (!late) throw failure;
    return late;
  };
}

/** For what may be sent again: `findDone` asks the server only where nobody has answered. */
export function orFindLost<Reply>(findDone: Find<Reply>) {
  const find = orFind(findDone);
  return (failure: unknown): Promise<Reply> => {
    if (isRefusal(failure)) throw failure;
    return find(failure);
  };
}

/**
 * For what must not happen twice, such as starting a boost: `findDone` asks the server whether it
 * has happened already, before the request and again after one that failed or had no answer.
 */
export async function once<Reply>(
  act: () => Promise<Reply>,
  findDone: Find<Reply>,
): Promise<Reply> {
  const checkSession = watchSession();
  const done = await findDone();
  if (done) return done;
  checkSession();
  return act().catch(orFind(findDone));
}
