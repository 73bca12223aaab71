import { useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { clamp, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const BY_BUTTON = 900;
const BY_FINGER = 300;
/** A swipe counts as if it went on for so many seconds. */
const MOMENTUM = 0.3;
/** The share of a page that turns it. */
const TURN = 0.25;

/** Pages side by side. `progress` follows every move, `index` only where one ends. */
export function useCarousel(count: number, pageWidth: number) {
  const [index, setIndex] = useState(0);
  const progress = useSharedValue(0);
  const grabbedAt = useSharedValue(0);
  const target = useSharedValue(0);

  function settle(page: number, duration: number) {
    'worklet';
    target.set(page);
    progress.set(
      withTiming(page, { duration }, (isFinished) => {
        if (isFinished) scheduleOnRN(setIndex, page);
      }),
    );
  }

  const swipe = Gesture.Pan()
    .activeOffsetX([-10, 10])
    .onStart(() => grabbedAt.set(progress.get()))
    .onUpdate(({ translationX }) =>
      progress.set(clamp(grabbedAt.get() - translationX / pageWidth, 0, count - 1)),
    )
    .onEnd(({ translationX, velocityX }) => {
      const way = -(translationX + MOMENTUM * velocityX) / pageWidth;
      const page = Math.round(grabbedAt.get()) + (Math.abs(way) > TURN ? Math.sign(way) : 0);
      settle(clamp(page, 0, count - 1), BY_FINGER);
    });

  /** Each press counts, also while the pages still move. */
  function next() {
    if (target.get() < count - 1) settle(target.get() + 1, BY_BUTTON);
  }

  return { index, progress, swipe, next };
}
