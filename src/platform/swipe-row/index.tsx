import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

import type { SwipeRowProps } from './types';

/** A row that uncovers an action when it is swiped to the left. */
export function SwipeRow(props: SwipeRowProps) {
  const { id, isOpen, onSwipe, action, width, background, children } = props;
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
      // Without a width of its own the action would stretch over the whole row, and open that far.
      renderRightActions={() => <View style={{ width }}>{action}</View>}
    >
      {children}
    </Swipeable>
  );
}
