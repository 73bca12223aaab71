import { LegendList, type LegendListProps, type LegendListRef } from '@legendapp/list/react-native';
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';

export type { LegendListRef as ChatListRef, ViewToken } from '@legendapp/list/react-native';

/** The library draws an element of its own in a browser, which knows less than a `ScrollView`. */
export const ChatList = <Item,>({
  keyboardShouldPersistTaps: _,
  testID,
  ...list
}: LegendListProps<Item> & { ref?: Ref<LegendListRef> }) => (
  <LegendList {...list} {...{ 'data-testid': testID }} style={styles.list} />
);

const styles = StyleSheet.create({ list: { flex: 1 } });
