/*
 * Assembles the terms for each edition by calling a language's builder with one brand's facts,
 * plus that brand's passages for French.
 */
import type { Editions } from '../../format';
import { SELVANE, VINDARA } from '../facts';
import { asPlainProse } from './as-plain-prose';
import { englishTerms } from './en';
import { spanishTerms } from './es';
import { frenchTerms } from './fr';
import { selvanePassages, vindaraPassages } from './fr-by-brand';

/**
 * Both French entries share one builder; only the SELVANE one then passes through asPlainProse, so
 * a change in frenchTerms reaches both.
 */
export const terms: Editions = {
  dataEn: englishTerms(SELVANE),
  dataEs: spanishTerms(SELVANE),
  dataFr: asPlainProse(frenchTerms(SELVANE, selvanePassages)),
  dataVindara: frenchTerms(VINDARA, vindaraPassages),
};
