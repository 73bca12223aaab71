import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { Row, StyledText } from '@/app/components';
import { useDictionary } from '@/app/hooks';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

interface TourHeaderProps {
  count: number;
  progress: SharedValue<number>;
  isLast: boolean;
  onClose: () => void;
  onNext: () => void;
}

export function TourHeader({ count, progress, isLast, onClose, onNext }: TourHeaderProps) {
  const { getDico } = useDictionary();
  return (
    <Row style={styles.bar}>
      <View style={styles.start}>
        {!isLast && (
          <Touchable hitSlop={16} onPress={onClose} testID="tour-reaction-close-btn">
            <StyledText style={[styles.label, styles.close]}>{getDico('close')}</StyledText>
          </Touchable>
        )}
      </View>
      {Array.from({ length: count }, (_, page) => (
        <Dot key={page} page={page} progress={progress} />
      ))}
      <View style={styles.end}>
        <Touchable hitSlop={16} onPress={isLast ? onClose : onNext} testID="tour-reaction-next-btn">
          <StyledText style={styles.label}>{getDico(isLast ? 'finish' : 'next')}</StyledText>
        </Touchable>
      </View>
    </Row>
  );
}

export function Dot({ page, progress }: { page: number; progress: SharedValue<number> }) {
  const lit = useAnimatedStyle(() => ({
    opacity: 1 - 0.8 * Math.min(1, Math.abs(progress.get() - page)),
  }));
  return <Animated.View style={[styles.dot, lit]} />;
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: SPACING.SPACE_32 },
  start: { flex: 1, alignItems: 'flex-start' },
  end: { flex: 1, alignItems: 'flex-end' },
  label: {
    fontFamily: STYLES.FONT_WORKSANS_B,
    fontWeight: 'normal',
    textTransform: 'capitalize',
    color: LIGHT_COLORS.WHITE,
  },
  close: { opacity: 0.4, fontFamily: STYLES.FONT_WORKSANS_M },
  dot: {
    width: 8,
    height: 8,
    marginHorizontal: 2,
    borderRadius: 4,
    backgroundColor: LIGHT_COLORS.WHITE,
  },
});
