import { FlashList as List } from '@shopify/flash-list';
import { useLayoutEffect, type RefObject } from 'react';
import { View, type ViewProps } from 'react-native';

import { keepOrder } from './reading-order';

export type { FlashListProps, FlashListRef } from '@shopify/flash-list';

/** Its rows stand in the page as they are read. */
export const FlashList = ((props) => (
  <List {...props} CellRendererComponent={Cell} />
)) as typeof List;

interface CellProps extends ViewProps {
  index: number;
  ref: RefObject<View | null>;
}

function Cell({ index, ref, ...view }: CellProps) {
  useLayoutEffect(() => keepOrder(ref.current as unknown as HTMLElement, index), [index, ref]);
  return <View {...view} ref={ref} />;
}
