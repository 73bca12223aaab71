const LIMIT_MS = 10_000;

/**
 * For the question whether a failure is one: whoever has waited for an answer in vain doesn't wait
 * as long again. Rejects when it takes too long.
 */
export function briefly<Answer>(question: Promise<Answer>): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout>;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No answer in time')), LIMIT_MS);
  });
  return Promise.race([question, end]).finally(() => clearTimeout(timer));
}
