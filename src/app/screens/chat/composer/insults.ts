import type { InsultWords } from '@dmrdev/valtry';

/** A word counts only as a whole, a phrase anywhere. */
export function hasInsult(text: string, list?: InsultWords | null) {
  if (!list) return false;
  const lower = text.toLowerCase();
  const folded = lower.replace(/\s+/g, ' ');
  return (
    lower.split(/[\n ]/).some((word) => list.oneWordObject?.[word] === true) ||
    Boolean(list.phraseWordArray?.some((phrase) => folded.includes(phrase)))
  );
}
