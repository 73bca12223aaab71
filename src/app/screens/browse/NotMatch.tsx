import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Back, Link, Row, Span } from '@/app/components';
import { useDictionary } from '@/app/hooks';
import { SPACING, STYLES } from '@/app/theme';

interface NotMatchProps {
  onDismiss: () => void;
  openFilter: () => void;
}

const BRIEF = { text: 'we_broadened_your_search_a_little', link: 'read_more' };
const WHOLE = {
  text: 'no_profile_matched_all_your_criteria_we_show_you_come_close',
  link: 'adjust_your_filters',
};

/** Hangs from the header over a search result that doesn't meet every criterion. */
export function NotMatch({ onDismiss, openFilter }: NotMatchProps) {
  const { getDico } = useDictionary();
  const [isExpanded, setIsExpanded] = useState(false);
  const { text, link } = isExpanded ? WHOLE : BRIEF;
  return (
    <Row style={styles.strip} testID="search-not-match">
      <View style={styles.texts}>
        <Span lineHeight={18}>{getDico(text)}</Span>
        <Link
          color={STYLES.NEUTRAL_BLUE_900}
          font={STYLES.FONT_WORKSANS_B}
          onPress={isExpanded ? openFilter : () => setIsExpanded(true)}
          text={getDico(link)}
        />
      </View>
      <Back iconName="close" onPress={onDismiss} size={20} />
    </Row>
  );
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    top: -SPACING.SPACE_32,
    left: 0,
    right: 0,
    gap: SPACING.SPACE_24,
    paddingTop: SPACING.SPACE_32 + SPACING.SPACE_12,
    paddingBottom: SPACING.SPACE_12,
    paddingHorizontal: SPACING.SPACE_24,
    borderBottomLeftRadius: SPACING.SPACE_32,
    borderBottomRightRadius: SPACING.SPACE_32,
    backgroundColor: STYLES.SEARCH_NOT_MATCH_BG,
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
});
