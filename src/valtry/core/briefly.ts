const LIMIT_MS = 10_000;

/**
 * For the question whether a failure is one: whoever has waited for an answer in vain doesn't wait
 * as long again. Rejects when it takes too long; a question that would change something then ends
 * with the `signal`.
 */
export function briefly<Answer>(ask: (signal: AbortSignal) => Promise<Answer>): Promise<Answer> {
  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout>;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      controller.abort();
      reject(new Error('No answer in time'));
    }, LIMIT_MS);
  });
  return Promise.race([ask(controller.signal), end]).finally(() => clearTimeout(timer));
}
