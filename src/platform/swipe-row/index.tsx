import { useLayoutEffect, useRef } from 'react';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

import type { SwipeRowProps } from './types';

/** A row that uncovers an action when it is swiped to the left. */
export function SwipeRow(props: SwipeRowProps) {
  const { id, isOpen, onSwipe, action, background, children } = props;
  const row = useRef<SwipeableMethods>(null);
  const shown = useRef({ id, isOpen: false });

  useLayoutEffect(() => {
    const before = shown.current;
    shown.current = { id, isOpen };
    if (isOpen === before.isOpen) return;
    if (isOpen) row.current?.openRight();
    else if (id === before.id) row.current?.close();
    else row.current?.reset();
  }, [id, isOpen]);

  function follow(isNowOpen: boolean) {
    shown.current.isOpen = isNowOpen;
    onSwipe(isNowOpen);
  }

  return (
    <Swipeable
      ref={row}
      childrenContainerStyle={{ backgroundColor: background }}
      onSwipeableClose={() => follow(false)}
      onSwipeableOpenStartDrag={() => follow(true)}
      overshootRight={false}
      renderRightActions={() => action}
    >
      {children}
    </Swipeable>
  );
}
