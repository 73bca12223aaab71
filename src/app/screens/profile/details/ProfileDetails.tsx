/*
 * Shows the worded answers of a member as one card: facts in a scrolling strip, and under it a row
 * with an icon for each statement. Dictionary, locale and unit are read from hooks here and handed
 * on, so the wording itself stays free of React.
 */
import { StyleSheet, View } from 'react-native';

import { Row } from '@/app/components/containers';
import { bioCard } from '@/app/components/fields/bio/ProfileBioDisplay';
import { Span } from '@/app/components/text';
import { useDictionary, useLocale } from '@/app/hooks/use-dictionary';
import { useLengthUnit } from '@/app/hooks/use-length-unit';
import { SPACING, STYLES } from '@/app/theme';

import { describeMember, type Described } from './facts';
import { FactStrip } from './FactStrip';
import { TOPIC_ICONS } from './topic-icons';

/** The card that sums up a member's answers; those kept private never show. */
export function ProfileDetails(member: Described) {
  const { getDico } = useDictionary();
  const locale = useLocale();
  const unit = useLengthUnit();
  const { facts, statements } = describeMember(member, { getDico, locale, unit });
  // Has to stay below the hooks, which must run at each render. Without it a member who told
  // nothing would get an empty card.
  if (!facts.length && !statements.length) return null;
  // `facts.length + i` is 0 only for the first statement of a card without facts, the one row with
  // nothing above it to be divided from.
  return (
    <View style={styles.card} testID="profile-details">
      {facts.length > 0 && <FactStrip facts={facts} />}
      {statements.map(({ topic, text }, i) => (
        <Row key={topic} style={[styles.row, facts.length + i > 0 && styles.divided]}>
          <View>{TOPIC_ICONS[topic]}</View>
          <Span lineHeight={20} style={styles.text}>
            {text}
          </Span>
        </Row>
      ))}
    </View>
  );
}

/**
 * The zeros come after the spread and undo the spacing of `bioCard`, so the strip can run to the
 * card's edges; the rows bring their own margins.
 */
const styles = StyleSheet.create({
  card: { ...bioCard, gap: 0, paddingVertical: 0, paddingHorizontal: 0, overflow: 'hidden' },
  row: { gap: SPACING.SPACE_16, marginHorizontal: SPACING.SPACE_16, paddingVertical: 14 },
  divided: { borderTopWidth: 1, borderColor: STYLES.NEUTRAL_BLUE_100 },
  text: { flex: 1 },
});
