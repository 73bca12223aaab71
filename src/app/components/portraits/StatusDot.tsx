import { StyleSheet, View } from 'react-native';

import { heightPercentageToDP, widthPercentageToDP } from '@/app/helpers/screen';
import { STYLES } from '@/app/theme';

interface StatusDotProps {
  /** As `getStatusOnline` of a member gives it. */
  status?: string;
  large: boolean;
}

const COLOURS: Record<string, string> = {
  'status--online': STYLES.SUCCESS_500,
  'status--away': STYLES.GOLD_500,
};

export function StatusDot({ status = '', large }: StatusDotProps) {
  const backgroundColor = COLOURS[status];
  if (!backgroundColor) return null;
  return (
    <View style={[styles.ring, large ? styles.largeRing : styles.smallRing]}>
      <View style={[large ? styles.largeDot : styles.smallDot, { backgroundColor }]} />
    </View>
  );
}

const RING = widthPercentageToDP(5.7);
const DOT = widthPercentageToDP(3.7);

const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: STYLES.WHITE,
  },
  largeRing: {
    right: -widthPercentageToDP(1),
    bottom: -heightPercentageToDP(0.7),
    width: RING,
    height: RING,
    borderRadius: RING / 2,
  },
  largeDot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
  smallRing: { right: 0, bottom: 0, width: 10, height: 10, borderRadius: 5 },
  smallDot: { width: 8, height: 8, borderRadius: 4 },
});
