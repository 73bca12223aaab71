import { StyleSheet, View } from 'react-native';

import { heightPercentageToDP, widthPercentageToDP } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { STYLES } from '@/app/theme';

interface StatusDotProps {
  /** As `getStatusOnline` of a member gives it. */
  status?: string;
  large: boolean;
}

const LOOKS: Record<string, { backgroundColor: string; label: string }> = {
  'status--online': { backgroundColor: STYLES.SUCCESS_500, label: 'online' },
  'status--away': { backgroundColor: STYLES.GOLD_500, label: 'recently_online' },
};

export function StatusDot({ status = '', large }: StatusDotProps) {
  const { getDico } = useDictionary();
  if (!LOOKS[status]) return null;
  const { backgroundColor, label } = LOOKS[status];
  return (
    <View
      accessibilityLabel={getDico(label)}
      role="img"
      style={[styles.ring, large ? styles.largeRing : styles.smallRing]}
    >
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
