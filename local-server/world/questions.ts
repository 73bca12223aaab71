/*
 * Holds the fixed questions that members answer on their profiles, each in one of three groups.
 * Questions and groups carry their words under `en` and `fr`, the shape that `inLanguage` picks
 * from, so the catalogue and the single lookup translate in the same way.
 */
import { inLanguage } from './texts';

interface Question {
  id: number;
  group: 1 | 2 | 3;
  en: string;
  fr: string;
}

const dot = (colour: string) =>
  `<svg width="12" height="12" viewBox="0 0 12 12"><circle cx="6" cy="6" r="5" fill="${colour}"/></svg>`;

const groups = {
  1: { en: 'Everyday life', fr: 'Au quotidien', icon: dot('#2a9d8f') },
  2: { en: 'Faith and values', fr: 'Foi et valeurs', icon: dot('#e9c46a') },
  3: { en: 'Our future', fr: 'Notre avenir', icon: dot('#e76f51') },
};

/**
 * Answers on a profile refer to a question by its id, so an id must keep its meaning. The order
 * here is the order of the catalogue.
 */
const questions: Question[] = [
  { id: 1, group: 1, en: 'A perfect Sunday is…', fr: 'Un dimanche parfait, c’est…' },
  { id: 2, group: 1, en: 'The dish I cook best', fr: 'Le plat que je réussis le mieux' },
  { id: 3, group: 1, en: 'What makes me laugh', fr: 'Ce qui me fait rire' },
  { id: 4, group: 1, en: 'A place I keep going back to', fr: 'Un lieu où je retourne toujours' },
  { id: 5, group: 2, en: 'A value I never give up', fr: 'Une valeur à laquelle je tiens' },
  { id: 6, group: 2, en: 'My favourite moment of Ramadan', fr: 'Mon moment préféré du Ramadan' },
  { id: 7, group: 2, en: 'Who taught me most', fr: 'La personne qui m’a le plus appris' },
  { id: 8, group: 3, en: 'In ten years I see us…', fr: 'Dans dix ans, je nous vois…' },
  { id: 9, group: 3, en: 'A home needs…', fr: 'Dans un foyer, il faut…' },
  { id: 10, group: 3, en: 'A journey to make together', fr: 'Un voyage à faire à deux' },
];

export const questionIds = questions.map(({ id }) => id);

/**
 * An unknown id gives an empty text instead of an error, so a profile with such an answer can
 * still be shown.
 */
export function questionText(id: number, language: string): string {
  const question = questions.find((one) => one.id === id);
  return question ? inLanguage(question, language) : '';
}

export const questionCatalogue = (language: string) =>
  questions.map((question) => {
    const group = groups[question.group];
    return {
      id: question.id,
      sentence: inLanguage(question, language),
      group: { id: question.group, name: inLanguage(group, language), icon: group.icon },
    };
  });
