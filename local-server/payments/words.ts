/*
 * Picks the French wording for 'fr' and English for any other language.
 */
import type { Member } from '../world/member';

export type Words = Record<'en' | 'fr', string>;

export const inWordsOf = ({ language }: Member, words: Words) =>
  words[language === 'fr' ? 'fr' : 'en'];
