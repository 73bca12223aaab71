import { FlashList as List, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { useLayoutEffect, useState, type Ref, type RefObject } from 'react';
import { View, type ViewProps } from 'react-native';

import { whenIdle } from '../idle';
import { keepOrder } from './reading-order';

export type { FlashListProps, FlashListRef } from '@shopify/flash-list';

/**
 * Its rows stand in the page as they are read. What is on the screen is drawn first, what a thumb
 * would bring there once the browser has time.
 */
export function FlashList<Item>({
  drawDistance = 500,
  onLoad,
  ...list
}: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }) {
  const [hasTime, setHasTime] = useState(false);
  return (
    <List
      {...list}
      CellRendererComponent={Cell}
      drawDistance={hasTime ? drawDistance : 0}
      onLoad={(info) => {
        onLoad?.(info);
        whenIdle(() => setHasTime(true));
      }}
    />
  );
}

interface CellProps extends ViewProps {
  index: number;
  ref: RefObject<View | null>;
}

function Cell({ index, ref, ...view }: CellProps) {
  useLayoutEffect(() => keepOrder(ref.current as unknown as HTMLElement, index), [index, ref]);
  return <View {...view} ref={ref} />;
}
