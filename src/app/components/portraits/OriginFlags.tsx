import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { heightPercentageToDP, widthPercentageToDP } from '@/app/helpers/screen';

export interface OriginFlag {
  flag_url?: string;
}

const SIZES = [7, 5, 4].map(widthPercentageToDP);

/** In the right corner; three and more stand smaller, in the left one. */
export function OriginFlags({ origin }: { origin: readonly OriginFlag[] }) {
  const size = SIZES[Math.min(origin.length, SIZES.length) - 1];
  return (
    <View style={[styles.column, origin.length > 2 ? styles.left : styles.right]}>
      {origin.map(({ flag_url }, i) => (
        <Image
          key={i}
          accessibilityLabel=""
          contentFit="contain"
          source={{ uri: flag_url }}
          style={{ width: size, height: size }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { position: 'absolute', top: 6, gap: heightPercentageToDP(0.9) },
  left: { left: 6 },
  right: { right: 6 },
});
