export { LegendList as ChatList } from '@legendapp/list/react-native';
export type { LegendListRef as ChatListRef, ViewToken } from '@legendapp/list/react-native';
