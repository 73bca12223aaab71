import type { Answers } from './member';
import { findProfession } from './professions';

const LISTS = [
  ...['body', 'degree', 'job', 'marital', 'hobbies', 'religious_practice', 'character_traits'],
  ...['interests', 'languages'],
];
/** Answers that stay lists, also when a form brings a single id. */
const lists = {
  me: new Set([...LISTS, 'residence']),
  you: new Set([...LISTS, 'smoke', 'veil', 'practiceSalat', 'weddingProject']),
};

/** Turns the texts of a form into the answers that a profile holds. */
export function readAnswers(side: 'me' | 'you', form: Answers): Answers {
  return Object.fromEntries(
    Object.entries(form).map(([question, sent]) => [
      question,
      readAnswer(side, question, numbers(sent)),
    ]),
  );
}

function readAnswer(side: 'me' | 'you', question: string, value: unknown): unknown {
  // An empty value takes the answer back.
  if (value === '') return lists[side].has(question) ? [] : null;
  if (question === 'tall' && side === 'me') {
    return typeof value === 'number' ? { actual: value } : value;
  }
  if (question === 'age' || question === 'tall') {
    return typeof value === 'object' ? value : { min: 0, max: 0 };
  }
  if (question === 'profession') return findProfession(Number(value));
  if (lists[side].has(question)) return [value].flat();
  return value;
}

/** Forms carry texts; answers are ids. */
export function numbers(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(numbers);
  if (typeof value === 'object' && value !== null) {
    return Object.fromEntries(Object.entries(value).map(([key, one]) => [key, numbers(one)]));
  }
  return typeof value === 'string' && /^-?\d+$/.test(value) ? Number(value) : value;
}
