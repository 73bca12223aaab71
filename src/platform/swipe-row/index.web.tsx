import { useDeferredValue, type CSSProperties, type PointerEvent as Press } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SwipeRowProps } from './types';

/** Less is a tap with an unsteady hand. */
const SLACK = 10;

/**
 * Follows the finger by itself: the gestures of a phone cost a browser as much as all that the row
 * shows. The action stands after the row, for keys and screen readers.
 */
export function SwipeRow(props: SwipeRowProps) {
  const { isOpen, onSwipe, action, width, background, children } = props;
  const from = isOpen ? -width : 0;
  // Nobody sees it before the row has been swiped: the rows themselves come first.
  const isWhole = useDeferredValue(true, false);

  function follow({ currentTarget: { style }, clientX: start }: Press<HTMLElement>) {
    const touch = new AbortController();
    const { signal } = touch;
    let x: number | undefined;

    function move({ clientX }: PointerEvent) {
      const distance = clientX - start;
      if (x === undefined && Math.abs(distance) < SLACK) return;
      x = Math.min(0, Math.max(-width, from + distance));
      // On top of the place that React gives the row: the list may use it for another one meanwhile.
      Object.assign(style, { translate: `${x - from}px`, transition: 'none' });
    }
    function end() {
      touch.abort();
      if (x === undefined) return;
      Object.assign(style, { translate: '', transition: FRONT.transition });
      onSwipe(x < -width / 2);
    }
    window.addEventListener('pointermove', move, { signal });
    for (const type of ['pointerup', 'pointercancel'])
      window.addEventListener(type, end, { signal });
  }

  return (
    <View style={styles.row}>
      <div
        onClickCapture={(event) => {
          if (!isOpen) return;
          event.stopPropagation();
          onSwipe(false);
        }}
        onPointerDown={follow}
        style={{ ...FRONT, transform: `translateX(${from}px)`, background }}
      >
        {children}
      </div>
      <View style={[styles.action, { width }]}>{isWhole && action}</View>
    </View>
  );
}

/** The browser itself scrolls up and down. */
const FRONT: CSSProperties = {
  position: 'relative',
  display: 'flex',
  flexDirection: 'column',
  zIndex: 1,
  touchAction: 'pan-y',
  transition: 'transform 200ms, translate 200ms',
};

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  action: { position: 'absolute', top: 0, right: 0, bottom: 0 },
});
