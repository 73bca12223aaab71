import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { CategoryChip, type Category } from './CategoryChip';
import { turnToSecond } from './ring';

interface CategorySelectorProps {
  data: readonly Category[];
  selectedId?: string;
  onSelect: (id: string) => void;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

const SETTLE_MS = 100;

/** A row of categories that turns so that the chosen one stands second. */
export function HorizontalCategorySelector({
  data,
  selectedId,
  onSelect,
  contentContainerStyle,
}: CategorySelectorProps) {
  const ids = data.map(({ id }) => id);
  const signature = ids.join();
  const [ring, setRing] = useState({ signature, order: turnToSecond(ids, selectedId) });
  // Only other categories start the ring anew; a choice turns it where it is made.
  if (ring.signature !== signature) setRing({ signature, order: turnToSecond(ids, selectedId) });

  const { order } = ring;
  const list = useRef<FlatList<string>>(null);
  const isShown = useRef(false);
  const index = order.indexOf(selectedId ?? '');

  useEffect(() => {
    if (index < 0) return;
    const timer = setTimeout(() => {
      list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: isShown.current });
      isShown.current = true;
    }, SETTLE_MS);
    return () => clearTimeout(timer);
  }, [index, order]);

  function select(id: string) {
    setRing({ signature, order: turnToSecond(order, id) });
    onSelect(id);
  }

  return (
    <FlatList
      ref={list}
      accessibilityRole="tablist"
      contentContainerStyle={[styles.row, contentContainerStyle]}
      data={order}
      extraData={selectedId}
      horizontal
      keyExtractor={(id) => id}
      onScrollToIndexFailed={({ averageItemLength, index: wanted }) =>
        setTimeout(
          () => list.current?.scrollToOffset({ offset: averageItemLength * wanted }),
          SETTLE_MS,
        )
      }
      renderItem={({ item }) => {
        const category = data.find(({ id }) => id === item);
        return category ? (
          <CategoryChip
            category={category}
            isSelected={item === selectedId}
            onPress={() => select(item)}
          />
        ) : null;
      }}
      showsHorizontalScrollIndicator={false}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({ list: { flexGrow: 0 }, row: { gap: 4, alignItems: 'center' } });
