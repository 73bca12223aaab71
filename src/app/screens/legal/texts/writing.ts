/** The forms of paragraph that the documents are written in. */
import type { TextStyle } from 'react-native';

import { getListTextBold } from '@dmrdev/valtry/helpers/text';

import type { LegalSection, LegalSectionItem } from '../format';
import { LegalTextStyles } from '../text-styles';

export const BULLET = '• ';

type Item = LegalSectionItem;

/** French sets these signs off with a blank, at which no line may end. */
const keepSigns = (text: string) =>
  text.replace(/ ([:;?!»€])/g, '\u00a0$1').replaceAll('« ', '«\u00a0');

const paragraph = (content: string): Item => ({ content: keepSigns(content) });

/**
 * Strings, items and the arrays that rows and its kin return can stand side by side. flat() opens
 * one level only, so do not nest arrays deeper. A string becomes a paragraph here, while an item
 * is passed on as it is.
 */
export const section = (title: string, ...items: (string | Item | Item[])[]): LegalSection => ({
  title: keepSigns(title),
  data: items.flat().map((item) => (typeof item === 'string' ? paragraph(item) : item)),
});

/**
 * A plain string has its signs kept here; rich content is taken over unchanged.
 */
export const titled = (title: string, content: Item['content']): Item => ({
  ...(typeof content === 'string' ? paragraph(content) : { content }),
  title: keepSigns(title),
});

export const styled = (cssContent: TextStyle, content: string): Item => ({
  ...paragraph(content),
  cssContent,
});

/** What stands between <b> and </b> is bold. */
export const rich = (text: string, style?: TextStyle): Item => ({
  content: { kind: 'rich', runs: getListTextBold(keepSigns(text)), style },
});

export const rows = (...texts: string[]) =>
  texts.map((text) => styled(LegalTextStyles.dotStyle, BULLET + text));

export const subRows = (...texts: string[]) =>
  texts.map((text) => styled(LegalTextStyles.dotOutLineStyle, BULLET + text));

/**
 * Unlike rows, these may hold bold parts, so the style goes into the content and not into
 * cssContent.
 */
export const labelledRows = (...texts: string[]) =>
  texts.map((text) => rich(BULLET + text, LegalTextStyles.dotStyle));

/**
 * Numbers follow the order of the arguments and begin again at each call: 'a' and 'b' give '1. a'
 * and '2. b'.
 */
export const numberedRows = (...texts: string[]) =>
  texts.map((text, i) => rich(`${i + 1}. ${text}`, LegalTextStyles.dotStyle));
