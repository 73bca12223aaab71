import { briefly } from './briefly';
import { watchSession } from './stored-session';

/**
 * For what must not happen twice, such as starting a boost: `findDone` asks the server whether it
 * has happened already, before the request and again after one that failed or had no answer.
 */
export async function once<Reply>(
  act: () => Promise<Reply>,
  findDone: () => Promise<Reply | undefined>,
): Promise<Reply> {
  const checkSession = watchSession();
  const done = await findDone();
  if (done) return done;
  checkSession();
  return act().catch(async (failure) => {
    // Where the server can't be asked, the first failure says more.
    const late = await briefly(findDone()).catch(() => undefined);
    if (!late) throw failure;
    return late;
  });
}
