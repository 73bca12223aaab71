import { useImperativeHandle, useRef } from 'react';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import type Animated from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useLater } from '@/app/hooks/use-later';
import { deviceOS } from '@/platform/device';
import { useScreenSize } from '@/platform/screen';

import type { ProfileViewProps } from './types';

/** The action bar is in sight from here on. */
const END_ZONE = 180;

/** Tells the bars where the member has scrolled to, without a drawing of the body. */
export function useProfileScroll(handle: ProfileViewProps['ref']) {
  const { height } = useScreenSize();
  const scroller = useRef<Animated.ScrollView>(null);
  const isStickyShared = useSharedValue(false);
  /** Where the name reaches its pinned place; a guess until it has been laid out. */
  const pinnedFrom = useSharedValue(height - 220);
  const isEndReached = useSharedValue(false);
  const later = useLater();

  const jumpTo = (y: number) => scroller.current?.scrollTo({ y, animated: false });
  useImperativeHandle(handle, () => ({ scrollToTop: () => jumpTo(0) }));

  // On Android a fling that still runs at the end would swallow the tap on the skip button.
  const scrollEndAndroid = (y: number) =>
    later(() => {
      jumpTo(y - 1);
      jumpTo(y);
    }, 100);
  const mustStopFling = deviceOS === 'android';
  const hasStopped = useSharedValue(false);

  const onScroll = useAnimatedScrollHandler(({ contentOffset, contentSize, layoutMeasurement }) => {
    const { y } = contentOffset;
    const end = contentSize.height - layoutMeasurement.height;
    const isAtEnd = y > 0 && y >= end - END_ZONE;
    isStickyShared.set(y >= pinnedFrom.get());
    isEndReached.set(isAtEnd);
    if (!isAtEnd || !mustStopFling || hasStopped.get()) return;
    hasStopped.set(true);
    scheduleOnRN(scrollEndAndroid, end);
  });

  return { scroller, onScroll, pinnedFrom, isStickyShared, isEndReached };
}
