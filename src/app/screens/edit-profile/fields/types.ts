import type { ReactNode } from 'react';

import type {
  LengthUnit,
  ProfilInfo,
  QuestionKey,
  Side,
  UserLanguage,
  UserOrigin,
} from '@dmrdev/valtry';
import type { UpdateFieldProps } from '@/app/components/fields/editors/UpdateFieldMyProfile';
import type { GetDico } from '@/app/hooks/use-dictionary';

/** Whom an answer describes, in the server's words: the member, or the partner wished for. */
export type Whom = 'me' | 'you';

/** By the server's keys: ids, a height, the two ends of a range, a text. */
export type Answers = Record<string, unknown>;

/** The member who is asked; questions and their options depend on this. */
export interface Asked {
  entity: Side;
  partner: Side;
  isMan: boolean;
  hasChildren: boolean;
  isEnglish: boolean;
  getDico: GetDico;
  countryCode?: string;
  lengthUnit: LengthUnit;
  origins: UserOrigin[];
  languages: UserLanguage[];
}

type Unbound<Props> = Props extends unknown ? Omit<Props, 'input' | 'subTitle'> : never;

/** An editor's settings, with dictionary keys for its texts. The title is the label unless named. */
export type Question = Unbound<UpdateFieldProps> & { label: string; subTitle?: string };

/** Gives false for a question that this member isn't asked. */
type Ask = (asked: Asked, answers: Answers) => Question | false;

export interface Field extends Partial<Record<Whom, Ask>> {
  /** What the editor takes, where that isn't the ids of the answer. */
  read?: (info: ProfilInfo, whom: Whom) => unknown;
  icon: ReactNode;
}

export type Fields = { [Key in QuestionKey]?: Field };
