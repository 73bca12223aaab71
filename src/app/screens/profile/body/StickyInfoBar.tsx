import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { Row } from '@/app/components/containers';
import { PrimaryText, Span } from '@/app/components/text';
import { isNarrowScreen } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';

import { DotsButton } from './DotsButton';

interface StickyInfoBarProps extends Pick<ViewProps, 'onLayout' | 'style' | 'testID'> {
  name: string;
  age: number;
  online: number;
  /** Without it there is no button. */
  onMenuPress?: () => void;
}

const PRESENCE: Record<number, { text: string; color: string } | undefined> = {
  1: { text: 'online', color: STYLES.SUCCESS_500 },
  2: { text: 'recently_connected', color: STYLES.GOLD_400 },
};

/** Name, age and presence, and the way to the profile's options. */
export function StickyInfoBar({ name, age, online, onMenuPress, ...card }: StickyInfoBarProps) {
  const { getDico } = useDictionary();
  const presence = PRESENCE[online];
  return (
    <Row {...card} style={[styles.card, card.style]}>
      <PrimaryText
        accessibilityRole={name ? 'header' : undefined}
        numberOfLines={1}
        style={styles.name}
      >
        {name}
      </PrimaryText>
      {age > 0 && (
        <View style={styles.pill}>
          <Span size={12}>{`${age} ${getDico('years_old')}`}</Span>
        </View>
      )}
      <Row style={[styles.presence, online === 2 && styles.wrapping]}>
        {presence && (
          <>
            <View style={[styles.dot, { backgroundColor: presence.color }]} />
            <Span color={presence.color} numberOfLines={2} size={12} style={styles.shrinking}>
              {getDico(presence.text)}
            </Span>
          </>
        )}
      </Row>
      {onMenuPress && <DotsButton onPress={onMenuPress} testID="profile-menu" />}
    </Row>
  );
}

interface PinnedInfoBarProps extends StickyInfoBarProps {
  isStickyShared: SharedValue<boolean>;
  /** Room for whatever the host draws over the top of the body. */
  topOffset: number;
}

/** The pinned bar lies so far below what the host draws. */
const PINNED_GAP = SPACING.SPACE_8;
/** The name doesn't move where the higher, pinned card takes over. */
export const PINNED_SHIFT = PINNED_GAP + SPACING.SPACE_8;

/** Keeps the name in sight once the main photo has scrolled away. */
export function PinnedInfoBar({ isStickyShared, topOffset, ...bar }: PinnedInfoBarProps) {
  const shown = useAnimatedStyle(() => ({ display: isStickyShared.get() ? 'flex' : 'none' }));
  return (
    <Animated.View style={[styles.pinned, { paddingTop: topOffset + PINNED_GAP }, shown]}>
      <StickyInfoBar {...bar} style={styles.pinnedCard} testID="profile-pinned-bar" />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 44,
    gap: isNarrowScreen ? 4 : SPACING.SPACE_8,
    paddingVertical: SPACING.SPACE_8,
    paddingLeft: isNarrowScreen ? SPACING.SPACE_12 : SPACING.SPACE_24,
    paddingRight: SPACING.SPACE_12,
    borderRadius: SPACING.SPACE_16,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(132, 142, 159, 0.09)',
    backgroundColor: STYLES.WHITE,
  },
  name: { flexShrink: 1, fontSize: 22, lineHeight: 30, fontFamily: STYLES.FONT_RECIFEDISPLAY_B },
  pill: {
    paddingVertical: 4,
    paddingHorizontal: SPACING.SPACE_8,
    borderRadius: SPACING.SPACE_16,
    backgroundColor: STYLES.NEUTRAL_BLUE_050,
  },
  presence: { flexGrow: 1, gap: 4 },
  // Several words take two lines, and leave the rest to the name.
  wrapping: { flexBasis: 60 },
  shrinking: { flexShrink: 1 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  pinned: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: STYLES.WHITE,
    paddingHorizontal: SPACING.SPACE_16,
    paddingBottom: SPACING.SPACE_16,
  },
  pinnedCard: { paddingVertical: SPACING.SPACE_16 },
});
