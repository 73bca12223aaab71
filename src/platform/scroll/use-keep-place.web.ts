import { useEffect, useEffectEvent, useRef, type RefObject } from 'react';

import type { FlashListRef } from '../list';

const findScroller = <Row>({ current: list }: RefObject<FlashListRef<Row> | null>) =>
  list?.getScrollableNode() as HTMLElement | undefined;

/**
 * The list itself makes up for other heights only while it still draws what is being read, which a
 * long text above pushes out. So this holds on to a row in sight, before anything is painted.
 */
export function useKeepPlace<Row>(
  list: RefObject<FlashListRef<Row> | null>,
  rows: Row[],
  keyOf: (row: Row) => string,
) {
  const held = useRef<{ key: string; y: number }>(undefined);
  const placeOf = (index: number) => list.current?.getLayout(index)?.y;

  const choose = useEffectEvent(() => {
    const top = (findScroller(list)?.scrollTop ?? 0) - (list.current?.getFirstItemOffset() ?? 0);
    // Of a row that begins further up the list may not know the height yet.
    const next = rows.findIndex((_, index) => (placeOf(index) ?? 0) >= top);
    const index = next < 0 ? rows.length - 1 : next;
    const y = placeOf(index);
    held.current = y === undefined ? undefined : { key: keyOf(rows[index]), y };
  });
  useEffect(() => {
    const scroller = findScroller(list);
    scroller?.addEventListener('scroll', choose);
    return () => scroller?.removeEventListener('scroll', choose);
  }, [list]);

  return () => {
    const scroller = findScroller(list);
    const y = placeOf(rows.findIndex((row) => keyOf(row) === held.current?.key));
    if (!held.current || !scroller || y === undefined || y === held.current.y) return;
    scroller.scrollTop += y - held.current.y;
    held.current.y = y;
  };
}
