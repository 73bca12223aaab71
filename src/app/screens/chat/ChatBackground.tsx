import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, Path, Pattern, Rect } from 'react-native-svg';

import { STYLES } from '@/app/theme';

/** An eight-pointed star whose rays reach those of its neighbours. */
const TILE = 'M22 22h28v28H22zM36 16l20 20-20 20-20-20zM36 0v16M36 56v16M0 36h16M56 36h16';

/** The wallpaper behind the messages. */
export function ChatBackground() {
  const id = useId().replace(/\W/g, '');
  return (
    <View aria-hidden style={styles.wall}>
      <Svg height="100%" width="100%">
        <Defs>
          <Pattern height={72} id={id} patternUnits="userSpaceOnUse" width={72}>
            <Path d={TILE} fill="none" opacity={0.45} stroke={STYLES.SAPPHIRE_200} />
          </Pattern>
        </Defs>
        <Rect fill={`url(#${id})`} height="100%" width="100%" />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  wall: { ...StyleSheet.absoluteFill, backgroundColor: STYLES.SAPPHIRE_100, pointerEvents: 'none' },
});
