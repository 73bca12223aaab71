import { useState } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

const FIRST = 10;
const MORE = 20;

type Props<Item> = Omit<FlatListProps<Item>, 'data'> & { data?: readonly Item[] };

const getKey = (item: unknown, index: number) =>
  String((item as { id?: string | number } | null)?.id || index);

/** A long list that grows while the member scrolls. */
export function Flatlist<Item>({ data = [], ...props }: Props<Item>) {
  const [count, setCount] = useState(FIRST);
  return (
    <FlatList
      decelerationRate={0.4}
      initialNumToRender={data.length > 8 ? 8 : 4}
      keyExtractor={getKey}
      onEndReachedThreshold={0.3}
      windowSize={7}
      {...props}
      data={data.slice(0, count)}
      onEndReached={() => count < data.length && setCount(count + MORE)}
    />
  );
}
