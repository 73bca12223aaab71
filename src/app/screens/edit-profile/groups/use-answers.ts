import { useState } from 'react';

import type { Answers } from '../fields/types';

/** The stored answers, and over them those that are on their way until the server has spoken. */
export function useAnswers(stored: Answers) {
  const [unanswered, setUnanswered] = useState<[name: string, value: unknown][]>([]);
  return {
    values: { ...stored, ...Object.fromEntries(unanswered) } as Answers,
    change: (name: string, value: unknown) =>
      setUnanswered((waiting) => [...waiting, [name, value]]),
    /** Saves are answered in their order: of two to one question the first is through. */
    settle: (name: string) =>
      setUnanswered((waiting) => {
        const first = waiting.findIndex(([question]) => question === name);
        return waiting.filter((_, i) => i !== first);
      }),
  };
}
