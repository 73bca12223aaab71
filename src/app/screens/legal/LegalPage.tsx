/*
 * Lays out a legal document as one scrolling list under a header with a back button. Sections
 * become headings and their items go to SectionContent, unless the caller draws them itself. The
 * link switch reaches both: headings are checked here, and paragraphs get a link style that turns
 * their addresses into links.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { SectionList, StyleSheet, View, type TextStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Divider } from '@/app/components/Divider';
import { DefaultHeader } from '@/app/components/headers/DefaultHeader';
import { RoundBackButton } from '@/app/components/headers/RoundBackButton';
import { MenuText, SubMenuText } from '@/app/components/text';
import { SITE_NAME } from '@/app/constants/links';
import { responsiveFontWidth } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconAppMyProfile } from '@/app/icons/brand';
import { STYLES } from '@/app/theme';

import type { LegalDocument, LegalSectionItem } from './format';
import { HyperlinkText } from './HyperlinkText';
import { isHaslink } from './links';
import { MARGIN, SectionContent } from './SectionContent';

interface LegalPageProps {
  /**
   * Passed to the list as it stands: the list reads each section's data, and the title serves as
   * its heading.
   */
  sections: LegalDocument;
  /** A dictionary key. */
  heading?: string;
  /**
   * Applied after the page's own heading style, so it can override the size.
   */
  headingStyle?: TextStyle;
  /**
   * Fills the domain into the line below the heading; without it the line names the default site.
   */
  site?: string;
  /** Addresses can be tapped. */
  hasLinks?: boolean;
  /**
   * Replaces SectionContent. Left out, the call gives undefined and the usual drawing takes over.
   */
  drawItem?: (item: LegalSectionItem) => ReactElement;
}

export function LegalPage({
  sections,
  heading,
  headingStyle,
  site = SITE_NAME,
  hasLinks,
  drawItem,
}: LegalPageProps) {
  const { getDico } = useDictionary();
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();

  // A section with an empty title gets no heading, so its items follow straight on. With links on,
  // a heading is still split only if isHaslink finds the French brand's site in it; other headings
  // stay plain. The bottom inset is padding on the page, not on the list, so the list ends above
  // the system's bar.
  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <DefaultHeader
        left={<RoundBackButton onPress={() => navigation.goBack()} style={styles.back} />}
        middle={<IconAppMyProfile color={STYLES.NEUTRAL_BLUE_900} height={33.3} width={33.3} />}
      />
      <SectionList
        ListHeaderComponent={
          <View style={styles.head}>
            {heading && (
              <MenuText
                accessibilityRole="header"
                aria-level={1}
                style={[styles.heading, headingStyle]}
              >
                {getDico(heading)}
              </MenuText>
            )}
            <SubMenuText>{getDico('site_vindara', { domain: site })}</SubMenuText>
            <Divider color={STYLES.SUCCESS_500} style={styles.divider} />
          </View>
        }
        // Enough for the whole legal notice.
        initialNumToRender={24}
        renderItem={({ item }) =>
          drawItem?.(item) ?? (
            <SectionContent {...item} linkStyle={hasLinks ? styles.link : undefined} />
          )
        }
        renderSectionHeader={({ section: { title } }) =>
          title ? (
            <SubMenuText accessibilityRole="header" style={styles.section}>
              {hasLinks && isHaslink(title) ? <HyperlinkText valueText={title} /> : title}
            </SubMenuText>
          ) : null
        }
        sections={sections}
        stickySectionHeadersEnabled={false}
        // So that the keys of a keyboard can scroll it.
        tabIndex={0}
        testID="legal-text"
      />
    </View>
  );
}

/**
 * Shared by the page heading and the section headings. Without "as const" the weight would widen
 * to string, which the text style type refuses.
 */
const display = { fontFamily: STYLES.FONT_RECIFEDISPLAY_B, fontWeight: '600' } as const;

/**
 * The head and the section headings use the margin that SectionContent gives its items, so their
 * edges line up.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.SAPPHIRE_050 },
  back: { width: 48, height: 48, borderRadius: 24, backgroundColor: STYLES.GREEN_050 },
  head: { alignItems: 'center', gap: 8, paddingHorizontal: MARGIN, paddingTop: MARGIN },
  // In some languages it is one long word, which a small phone would break.
  heading: { ...display, fontSize: Math.min(28, responsiveFontWidth(7.4)), textAlign: 'center' },
  divider: { marginTop: 8 },
  link: { color: STYLES.GOLD_400 },
  section: { ...display, padding: MARGIN, fontSize: 24, color: STYLES.NEUTRAL_BLUE_900 },
});
