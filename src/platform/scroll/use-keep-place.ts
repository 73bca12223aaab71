import type { RefObject } from 'react';

import type { FlashListRef } from '../list';

/**
 * What is being read stays put where the list has other heights than it thought, or grows at its
 * start: to be called after each layout. Undefined where the list sees to that by itself.
 */
export const useKeepPlace = <Row>(
  _list: RefObject<FlashListRef<Row> | null>,
  _rows: Row[],
  _keyOf: (row: Row) => string,
): (() => void) | undefined => undefined;
