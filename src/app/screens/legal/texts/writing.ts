/** The forms of paragraph that the documents are written in. */
import type { TextStyle } from 'react-native';

import { getListTextBold } from '@dmrdev/valtry/helpers/text';

import type { LegalSection, LegalSectionItem } from '../format';
import { LegalTextStyles } from '../text-styles';

export const BULLET = '• ';

type Item = LegalSectionItem;

export const section = (title: string, ...items: (string | Item | Item[])[]): LegalSection => ({
  title,
  data: items.flat().map((item) => (typeof item === 'string' ? { content: item } : item)),
});

export const titled = (title: string, content: Item['content']): Item => ({ title, content });

export const styled = (cssContent: TextStyle, content: string): Item => ({ content, cssContent });

/** What stands between <b> and </b> is bold. */
export const rich = (text: string, style?: TextStyle): Item => ({
  content: { kind: 'rich', runs: getListTextBold(text), style },
});

export const rows = (...texts: string[]) =>
  texts.map((text) => styled(LegalTextStyles.dotStyle, BULLET + text));

export const subRows = (...texts: string[]) =>
  texts.map((text) => styled(LegalTextStyles.dotOutLineStyle, BULLET + text));

export const labelledRows = (...texts: string[]) =>
  texts.map((text) => rich(BULLET + text, LegalTextStyles.dotStyle));

export const numberedRows = (...texts: string[]) =>
  texts.map((text, i) => rich(`${i + 1}. ${text}`, LegalTextStyles.dotStyle));
