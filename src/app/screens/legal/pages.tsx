/*
 * Ties each legal screen to its text. The terms, the charter and the notice choose an edition by
 * brand and language; the data privacy text is the same for everyone. LegalPage does the drawing,
 * and the notice gives it a simpler way to draw an item.
 */
import { StyleSheet } from 'react-native';

import { PrimaryText } from '@/app/components/text';
import { isSelvane } from '@/app/constants/brand';
import { useLocale } from '@/app/hooks/use-dictionary';
import { LIGHT_COLORS, STYLES } from '@/app/theme';

import type { Editions, LegalSectionItem } from './format';
import { LegalPage } from './LegalPage';
import { MARGIN } from './SectionContent';
import { charter } from './texts/charter';
import { dataVindara as dataPrivacy } from './texts/data-privacy';
import { VINDARA } from './texts/facts';
import { notice } from './texts/notice';
import { terms } from './texts/terms';

/** A language without a text of its own reads the English one. */
function useEdition({ dataEn, dataEs, dataFr, dataVindara }: Editions) {
  // Read before the first return, because a hook must run on every render.
  const locale = useLocale();
  // Brand goes before language: the French brand has a single edition, whatever the locale.
  // Otherwise "de", for instance, falls through to English.
  if (!isSelvane) return dataVindara;
  if (locale === 'fr') return dataFr;
  return locale === 'es' ? dataEs : dataEn;
}

export function CGUPage() {
  return <LegalPage hasLinks heading="cgu" sections={useEdition(terms)} />;
}

export function PrivacyPage() {
  return <LegalPage heading="private_charter" sections={useEdition(charter)} />;
}

/**
 * Names the French brand's site in both builds, as its text does not vary.
 */
export function DataPrivacyPage() {
  return (
    <LegalPage
      heading="privacy_policy"
      headingStyle={styles.smaller}
      sections={dataPrivacy}
      site={VINDARA.site}
    />
  );
}

/** A company's name, or one fact about it. */
const drawLine = ({ title, content }: LegalSectionItem) => (
  <PrimaryText style={[styles.line, title ? styles.company : null]}>
    {title || (typeof content === 'string' && content)}
  </PrimaryText>
);

/**
 * Each item becomes one line: its title in the larger style, or else its plain text.
 */
export function LegalNotice() {
  return <LegalPage drawItem={drawLine} heading="legal_notice" sections={useEdition(notice)} />;
}

const styles = StyleSheet.create({
  smaller: { fontSize: 26 },
  line: { paddingHorizontal: MARGIN, paddingBottom: 10 },
  company: { fontSize: 20, fontFamily: STYLES.FONT_WORKSANS_SB, color: LIGHT_COLORS.GRENADE_300 },
});
