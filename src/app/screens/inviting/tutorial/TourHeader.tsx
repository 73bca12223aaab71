/*
 * Draws the bar of a tour: a way out on the left, the dots in the middle and the way forward on
 * the right. It keeps no state; the parent supplies the position and reacts to the two callbacks.
 */
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { Row } from '@/app/components/containers';
import { StyledText } from '@/app/components/text';
import { Dots } from '@/app/components/tour/Dots';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

interface TourHeaderProps {
  count: number;
  /**
   * Handed on to the dots as a shared value, without being read here.
   */
  progress: SharedValue<number>;
  /**
   * On the last page the left button goes, and the right one finishes the tour through onClose;
   * onNext is then out of use.
   */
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
      <Dots count={count} progress={progress} />
      <View style={styles.end}>
        <Touchable hitSlop={16} onPress={isLast ? onClose : onNext} testID="tour-reaction-next-btn">
          <StyledText style={styles.label}>{getDico(isLast ? 'finish' : 'next')}</StyledText>
        </Touchable>
      </View>
    </Row>
  );
}

/**
 * Both sides have flex 1, and the left one stays when its button is gone, so the dots keep the
 * centre.
 */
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
});
