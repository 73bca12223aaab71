import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, Path, Pattern, Rect } from 'react-native-svg';

import { isDarkMode, LIGHT_STYLES, STYLES } from '@/app/theme';

/** An eight-pointed star whose rays reach those of its neighbours. */
const TILE = 'M22 22h28v28H22zM36 16l20 20-20 20-20-20zM36 0v16M36 56v16M0 36h16M56 36h16';

/** The dark theme's own is too close to the bubbles. */
const WALL = isDarkMode ? LIGHT_STYLES.NEUTRAL_GREEN_950 : STYLES.SAPPHIRE_100;

/** The wallpaper behind the messages. */
export function ChatBackground() {
  const id = useId().replace(/\W/g, '');
  return (
    <View aria-hidden style={styles.wall}>
      <Svg height="100%" width="100%">
        <Defs>
          <Pattern height={72} id={id} patternUnits="userSpaceOnUse" width={72}>
            <Path
              d={TILE}
              fill="none"
              opacity={isDarkMode ? 0.25 : 0.45}
              stroke={STYLES.SAPPHIRE_200}
            />
          </Pattern>
        </Defs>
        <Rect fill={`url(#${id})`} height="100%" width="100%" />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  wall: { ...StyleSheet.absoluteFill, backgroundColor: WALL, pointerEvents: 'none' },
});
