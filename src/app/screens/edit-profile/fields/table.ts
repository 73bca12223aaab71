import { getProfileAnswers, getDataFromListOrObject, type ProfilInfo } from '@dmrdev/valtry';
import { VALUE_KEEP_ON_MYSELF } from '@/app/constants/tables';
import type { GetDico } from '@/app/hooks/use-dictionary';

import { backgroundFields } from './background';
import { faithFields } from './faith';
import { familyFields } from './family';
import { personFields } from './person';
import type { Answers, Field, Question, Whom } from './types';

const fields = { ...personFields, ...familyFields, ...faithFields, ...backgroundFields };

/** The questions with fixed answers, by the key that profile, criteria and searches share. */
export const FIELDS: Record<string, Field> = fields;

/** What members wish for in a partner. A search can ask for all of it. */
export type WishKey =
  | 'profession'
  | {
      [Key in keyof typeof fields]: 'you' extends keyof (typeof fields)[Key] ? Key : never;
    }[keyof typeof fields];

/** The ids and numbers that a profile holds about the member, or about the partner. */
export function readAnswers(info: ProfilInfo | undefined, whom: Whom): Answers {
  if (!info) return {};
  const answers = getProfileAnswers(info, whom === 'me' ? 'member' : 'partner');
  return Object.fromEntries(
    Object.entries(FIELDS).map(([key, { read }]) => [
      key,
      read ? read(info, whom) : getDataFromListOrObject(answers[key]),
    ]),
  );
}

const USUAL = {
  me: { isMe: true, bottomOption: { id: VALUE_KEEP_ON_MYSELF, title: 'keep_it_for_myself' } },
  you: { isYou: true, bottomOption: { title: 'cancel' } },
};

const TEXTS = [
  'label',
  'subLabel',
  'titleScreen',
  'title',
  'subTitle',
  'placeholderSearch',
  'textHighlight',
  'textKeepMySelf',
];

/** A question as its editor takes it: in the member's language, with what is usual on its side. */
export function toEditorProps(key: string, whom: Whom, question: Question, getDico: GetDico) {
  const number = 'maxChoice' in question ? question.maxChoice : undefined;
  const settings: Question = {
    ...USUAL[whom],
    title: question.label,
    renderLeftFilterItem: FIELDS[key].icon,
    fieldTestID: `${whom === 'me' ? 'field' : 'criteria'}-${key}`,
    ...question,
  };
  const texts = Object.entries(settings)
    .filter(([name]) => TEXTS.includes(name))
    .map(([name, text]) => [name, getDico(text as string, { number })]);
  return { ...settings, ...Object.fromEntries(texts) } as Question;
}
