import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Directions, Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { useEntrance } from './use-entrance';

interface TopBandProps {
  isOpen: boolean;
  duration: number;
  exitDuration?: number;
  /** The member pushed it back up. */
  onFling: () => void;
  onGone?: () => void;
  children?: ReactNode;
}

/** Slides down from the top edge of the screen. */
export function TopBand({ isOpen, onFling, children, ...times }: TopBandProps) {
  const { isDrawn, style, fade } = useEntrance(isOpen, { from: 'top', ...times });
  return (
    isDrawn && (
      <FlingUp onFling={onFling}>
        <Animated.View style={[styles.band, style, fade]}>{children}</Animated.View>
      </FlingUp>
    )
  );
}

/** Apart, so that gestures cost nothing before the first band is drawn. */
function FlingUp({ onFling, children }: Pick<TopBandProps, 'onFling' | 'children'>) {
  const fling = Gesture.Fling().direction(Directions.UP).runOnJS(true).onEnd(onFling);
  return <GestureDetector gesture={fling}>{children}</GestureDetector>;
}

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 10 },
});
