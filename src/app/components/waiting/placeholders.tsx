/*
 * Holds the shapes that stand in for content while it loads: single boxes and bars, a row to put
 * them in, and a ready-made card of eight fields. The grey shapes are all skeletons, which bring
 * the shine; what is added here is size and spacing.
 */
import {
  StyleSheet,
  View,
  type DimensionValue,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { SPACING, STYLES } from '@/app/theme';
import { useScreenSize } from '@/platform/screen';

import { Row } from '../containers';
import { Skeleton } from './Skeleton';

interface BoxProps {
  /** Below 1 a share of the screen's width, from 1 up points. */
  size?: number;
  height?: number;
  borderRadius?: number;
  marginRight?: number;
  backgroundColor?: string;
}

/**
 * On a screen 400 wide, the default size of 0.2 gives 80 points, while a size of 1 is a single
 * point and not the full width. A height of 0 or none makes the box as high as it is wide.
 */
export function Box({
  size = 0.2,
  height = 0,
  borderRadius = 10,
  marginRight = 25,
  backgroundColor = STYLES.NEUTRAL_BLUE_100,
}: BoxProps) {
  const screen = useScreenSize();
  const width = size < 1 ? size * screen.width : size;
  const shape = { width, height: height || width, borderRadius, marginRight, backgroundColor };
  return <Skeleton style={shape} />;
}

/** Any other prop is a style of the bar. */
export const Line = ({
  width = '30%',
  height = 12,
  marginTop = 10,
  ...style
}: Omit<ViewStyle, 'width' | 'height'> & { width?: DimensionValue; height?: DimensionValue }) => (
  <Skeleton style={{ width, height, marginTop, ...style }} />
);

/**
 * The caller's style comes last and can overrule the row's own padding or width.
 */
export const RowHolder = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[styles.row, style]} />
);

/** Stands for the lists of a member's fields. */
export const EditMyAccountPlaceHolder = () => (
  <View style={styles.card}>
    {Array.from({ length: 8 }, (_, i) => (
      <Row key={i} style={[styles.field, i < 3 && styles.divided]}>
        <View style={styles.bars}>
          <Skeleton style={styles.label} />
          <Skeleton style={styles.value} />
        </View>
      </Row>
    ))}
  </View>
);

/**
 * The percentages of `label` and `value` are shares of `bars`, which takes the width that the
 * field's padding leaves.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    paddingHorizontal: 15,
    paddingVertical: 16,
  },
  card: {
    marginTop: SPACING.SPACE_32,
    borderWidth: 1,
    borderColor: STYLES.GREEN_050,
    borderRadius: 16,
    backgroundColor: STYLES.WHITE,
  },
  field: { paddingLeft: 21, paddingRight: 31, paddingVertical: 13 },
  divided: { borderBottomWidth: 1, borderBottomColor: STYLES.GREEN_050 },
  bars: { flex: 1, gap: SPACING.SPACE_8 },
  label: { width: '90%', height: 22, borderRadius: 6 },
  value: { width: '50%', height: 22, borderRadius: 6 },
});
