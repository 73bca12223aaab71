import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent } from 'react-native';

import type { FlashListRef } from '@/platform/list';
import { useKeepPlace } from '@/platform/scroll';

/** In heights of the list: so close to its end a new message is followed. */
const NEAR = 0.2;
/** Sizes are rounded. */
const TOUCHING = 2;
/** For so long after its first rows are drawn the list scrolls by itself, to where it begins. */
const SETTLING_MS = 100;

/**
 * Where the member stands in a chat. Who is at its end stays there, whatever comes or gets another
 * height; for everybody else the list keeps what they are reading in its place.
 */
export function useListEnd<Row>(rows: Row[], keyOf: (row: Row) => string, newest: string) {
  const list = useRef<FlashListRef<Row>>(null);
  const place = useRef({
    newest,
    offset: 0,
    below: 0,
    height: 0,
    isSettled: false,
    /** To the end, by itself: whatever else moves the list would stop it on its way. */
    isGoingDown: false,
  });
  const [firstRow] = useState(rows.length ? rows.length - 1 : undefined);
  const [isFilled, setIsFilled] = useState(false);
  /** The newest message when the member left the end. */
  const [lastSeen, setLastSeen] = useState<string>();
  const [isFarUp, setIsFarUp] = useState(false);
  const isAtEnd = lastSeen === undefined;
  const keepPlace = useKeepPlace(list, rows, keyOf);

  /** Something has another size. */
  function follow(isOutOfSight: boolean) {
    const { below, height } = place.current;
    place.current.newest = newest;
    if (isOutOfSight && below <= height * NEAR) place.current.below = 0;
    if (place.current.below <= TOUCHING)
      list.current?.getNativeScrollRef()?.scrollToEnd({ animated: false });
  }
  const followNews = () => follow(newest !== place.current.newest);

  function noteScroll(event: NativeScrollEvent) {
    const { contentOffset, contentSize, layoutMeasurement } = event;
    const { height } = layoutMeasurement;
    const below = contentSize.height - height - contentOffset.y;
    const wasAtEnd = place.current.below <= TOUCHING;
    const isMovedUp = place.current.isSettled && contentOffset.y < place.current.offset;
    if (below <= TOUCHING || contentOffset.y < place.current.offset)
      place.current.isGoingDown = false;
    Object.assign(place.current, { offset: contentOffset.y, height });
    if (wasAtEnd && below > TOUCHING && !isMovedUp) return followNews();
    place.current.below = below;
    setIsFarUp(below >= height);
    if (below <= TOUCHING) setLastSeen(undefined);
    else setLastSeen((seen) => (seen && below > height * NEAR ? seen : newest));
  }

  return {
    /** A screen at least, or a message that came since. */
    hasMoreBelow: !isAtEnd && (isFarUp || lastSeen !== newest),
    scrollToEnd() {
      place.current.isGoingDown = true;
      void list.current?.scrollToEnd({ animated: isFarUp });
    },
    noteScroll,
    listProps: {
      ref: list,
      initialScrollIndex: isFilled ? undefined : firstRow,
      // At the end only this hook moves the list.
      maintainVisibleContentPosition: { disabled: isAtEnd || Boolean(keepPlace) },
      onCommitLayoutEffect() {
        // It has drawn the row it begins at. Drawn again before that shows, it fills the screen.
        if (!isFilled) setIsFilled(true);
        if (!place.current.isGoingDown) keepPlace?.();
        followNews();
      },
      onContentSizeChange: followNews,
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        const { height } = nativeEvent.layout;
        follow(true);
        // A smaller list shows less of its end, and no scroll tells of it.
        if (place.current.below > TOUCHING) {
          place.current.below += place.current.height - height;
          setIsFarUp(place.current.below >= height);
        }
        place.current.height = height;
      },
      onLoad: () => void setTimeout(() => (place.current.isSettled = true), SETTLING_MS),
    },
  };
}
