/*
 * Builds the four charter editions once, when the module loads, by passing one brand's facts to
 * the builder of each language, so importers share the finished arrays and call no builder
 * themselves.
 */
import type { Editions } from '../../format';
import { SELVANE, VINDARA } from '../facts';
import { englishCharter } from './en';
import { spanishCharter } from './es';
import { frenchCharter } from './fr';

/**
 * SELVANE supplies three languages, while VINDARA has a French edition only and reuses the same
 * builder as dataFr. The builders infer their return types, so the Editions annotation is where
 * the compiler checks that their arrays fit.
 */
export const charter: Editions = {
  dataEn: englishCharter(SELVANE),
  dataEs: spanishCharter(SELVANE),
  dataFr: frenchCharter(SELVANE),
  dataVindara: frenchCharter(VINDARA),
};
