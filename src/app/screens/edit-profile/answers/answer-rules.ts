import type { ProfileAnswer, ProfileQuestion } from '@dmrdev/valtry';

export const LIMIT_QUESTION = 3;
export const LONGEST_ANSWER = 80;

/** The server no longer words a question that it has given up: its answer is neither shown nor kept. */
const isAsked = ({ question_id, question_sentence }: ProfileAnswer) =>
  Boolean(question_id && question_sentence);

/** The answers that can be shown, worded as the catalogue words their questions. */
export const getShownAnswers = (answers: ProfileAnswer[], catalogue: ProfileQuestion[]) =>
  answers.filter(isAsked).map((answer) => ({
    ...answer,
    question_sentence:
      catalogue.find(({ id }) => id === answer.question_id)?.sentence ?? answer.question_sentence,
  }));

/** The catalogue by category; those with numbers come first, in their order. */
export function formatDataQuestion(catalogue: ProfileQuestion[]) {
  const byGroup: Record<string, ProfileQuestion[]> = {};
  for (const question of catalogue)
    if (question.group?.id) (byGroup[question.group.id] ??= []).push(question);
  return Object.entries(byGroup).map(([id, questions]) => {
    const { name = '', icon } = questions[0].group;
    return { id, label: name, icon, questions };
  });
}

export type Written = Pick<ProfileAnswer, 'content' | 'question_id'>;

/**
 * The whole list, as the server wants it. A new answer takes the place of the old one to its
 * question, else of the one to be replaced, else the last.
 */
export function withAnswer(answers: ProfileAnswer[], written: Written, replacedId?: number) {
  const list: Written[] = answers
    .filter(isAsked)
    .map(({ question_id, content }) => ({ question_id, content }));
  const placeOf = (id?: number) => list.findIndex(({ question_id }) => question_id === id);
  const places = [placeOf(written.question_id), placeOf(replacedId), list.length];
  list[places.find((place) => place >= 0)!] = written;
  return list;
}
