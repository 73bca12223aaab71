import { useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';

import { useTimeout } from '@/app/hooks/use-timeout';
import { CLIPPED } from '@/platform/scroll';

const MOVE = { duration: 1000 };
const SETTLE = { duration: 250 };
/** A drag of this share of a slide turns it. */
const TURNING_DRAG = 0.15;

interface CarouselProps<Item> {
  data: readonly Item[];
  renderItem: (slide: { item: Item; index: number; dots: ReactNode }) => ReactNode;
  width: number;
  height?: number;
  autoPlay?: boolean;
  autoPlayInterval?: number;
  /** Under the slides, or where each slide itself puts them. */
  dot?: boolean | 'inside';
  dotStyle?: StyleProp<ViewStyle>;
  activeDotStyle?: StyleProp<ViewStyle>;
  dotContainerStyle?: StyleProp<ViewStyle>;
}

/** A ring of slides, one in sight at a time: after the last comes the first. */
export function AutoPlayCarousel<Item>({
  data,
  renderItem,
  width,
  height,
  autoPlay,
  autoPlayInterval = 2000,
  ...dots
}: CarouselProps<Item>) {
  // Counted in slides, and on beyond the last one.
  const position = useSharedValue(0);
  const [turn, setTurn] = useState(0);
  const [isHeld, setIsHeld] = useState(false);
  const [hasFocus, setHasFocus] = useState(false);
  const count = data.length;
  const current = ((turn % count) + count) % count;
  const isPlaying = !useReducedMotion() && autoPlay && !isHeld && !hasFocus && count > 1;

  function turnBy(slides: number, timing = MOVE) {
    position.set(withTiming(turn + slides, timing));
    setTurn(turn + slides);
  }

  /** The keyboard reaches the buttons of every slide: the one that it would press has to be seen. */
  function followFocus(index: number) {
    setHasFocus(true);
    if (index !== current) turnBy(index - current, SETTLE);
  }

  useTimeout(() => turnBy(1), Boolean(isPlaying) && autoPlayInterval, turn);

  const drag = Gesture.Pan()
    .runOnJS(true)
    .enabled(count > 1)
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onStart(() => setIsHeld(true))
    .onUpdate(({ translationX }) => position.set(turn - translationX / width))
    .onEnd(({ translationX }) => {
      setIsHeld(false);
      turnBy(Math.abs(translationX) > width * TURNING_DRAG ? -Math.sign(translationX) : 0, SETTLE);
    });

  const row = dots.dot && (
    // A screen reader finds all slides without them.
    <View aria-hidden style={[styles.dots, dots.dotContainerStyle]}>
      {data.map((_, index) => (
        <Pressable
          key={index}
          onPress={() => turnBy(index - current)}
          style={[dots.dotStyle, index === current && dots.activeDotStyle]}
          tabIndex={-1}
        />
      ))}
    </View>
  );

  return (
    <View style={styles.block}>
      <GestureDetector gesture={drag} touchAction="pan-y">
        <View style={[CLIPPED, { width, height: height || width / 2 }]}>
          {data.map((item, index) => (
            <Slide
              key={index}
              {...{ count, index, position, width }}
              onBlur={() => setHasFocus(false)}
              onFocus={() => followFocus(index)}
            >
              {renderItem({ item, index, dots: row })}
            </Slide>
          ))}
        </View>
      </GestureDetector>
      {dots.dot !== 'inside' && row}
    </View>
  );
}

interface SlideProps {
  index: number;
  count: number;
  width: number;
  position: SharedValue<number>;
  onFocus: () => void;
  onBlur: () => void;
  children: ReactNode;
}

function Slide({ index, count, width, position, ...view }: SlideProps) {
  const place = useAnimatedStyle(() => {
    const ahead = (((index - position.get()) % count) + count) % count;
    return { transform: [{ translateX: (ahead > count / 2 ? ahead - count : ahead) * width }] };
  });
  return <Animated.View {...view} style={[StyleSheet.absoluteFill, place]} />;
}

const styles = StyleSheet.create({
  block: { alignItems: 'center' },
  dots: { flexDirection: 'row', gap: 5 },
});
