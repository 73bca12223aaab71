import type { TextStyle } from 'react-native';

import type { TextRun } from '@dmrdev/valtry/helpers/text';

/** A paragraph of plain and bold runs. */
export interface LegalRichText {
  kind: 'rich';
  runs: TextRun[];
  style?: TextStyle;
}

type Three<Cell> = [Cell, Cell, Cell];

export interface LegalTable {
  kind: 'table';
  head: Three<string>;
  /** A cell holds one line or several. */
  rows: Three<string | string[]>[];
  bodyStyle: TextStyle;
  isFirstColumnWide?: boolean;
  isLastBorderDropped?: boolean;
}

export interface LegalSubEntries {
  kind: 'entries';
  entries: { subTitle: string; subContent: string }[];
}

export interface LegalSectionItem {
  title?: string;
  content: string | LegalRichText | LegalTable | LegalSubEntries;
  /** Of a plain text; the other contents carry their own styles. */
  cssContent?: TextStyle;
  /** A filled bullet. */
  isIconCircleBox?: boolean;
  /** A hollow bullet, indented. */
  isIconCircleBoxOutLine?: boolean;
}

export interface LegalSection {
  title: string;
  data: readonly LegalSectionItem[];
}

export type LegalDocument = readonly LegalSection[];

/** A document as the international brand has it in three languages, and as the French one has it. */
export type Editions = Record<'dataEn' | 'dataEs' | 'dataFr' | 'dataVindara', LegalDocument>;
