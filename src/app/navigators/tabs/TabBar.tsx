/*
 * Draws a button for each route of the tab navigator and turns a press into a change of tab. A
 * press on Messages goes through a gate first, which receives the opening as a callback; the other
 * tabs open directly. The tab key made from the route's name picks the title, the news and the
 * icon alike.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { TabActions } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Touchable } from '@/platform/touchable';

import { widthPercentageToDP } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { getBoxShadow, STYLES } from '@/app/theme';
import { toTabKey, type TabKey } from '@/app/navigation/navigation-service';
import { TapBarIcon } from './TapBarIcon';
import { useMessagesGate } from './use-messages-gate';
import { useTabNews } from './use-tab-news';

/** Dictionary keys of what a screen reader says: the bar itself shows no words. */
const TITLES: Record<TabKey, string> = {
  Discovery: 'discovery',
  Search: 'search',
  Messages: 'messages',
  Demandes: 'requests',
  MyAccount: 'my_profile',
};

export function TabBar({ state, navigation }: BottomTabBarProps) {
  // An inset of 0 must give way to 16 as well, hence || and not ??: 0 becomes 16, 34 stays 34.
  const inset = useSafeAreaInsets().bottom || 16;
  const { getDico } = useDictionary();
  const news = useTabNews();
  const tapMessages = useMessagesGate();

  function open(route: (typeof state.routes)[number], isFocused: boolean) {
    // A list on display goes back to its top.
    navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    // The event goes out before the jump because BottomTab listens for it, and from then on builds
    // unvisited tabs behind the change.
    if (!isFocused) navigation.dispatch(TabActions.jumpTo(route.name, route.params));
  }

  return (
    <View accessibilityRole="tablist" style={[styles.bar, { paddingBottom: inset }]}>
      {state.routes.map((route, index) => {
        const isFocused = index === state.index;
        // TITLES knows Search, whereas the navigator's route is called SearchTab.
        const tab = toTabKey(route.name);
        // Empty words are filtered out below, so no stray comma is read.
        const words = [TITLES[tab], news[tab]?.label].map((key) => getDico(key));
        return (
          <Touchable
            key={route.key}
            accessibilityLabel={words.filter(Boolean).join(', ')}
            accessibilityRole="tab"
            aria-selected={isFocused}
            onPress={() =>
              tab === 'Messages'
                ? tapMessages(() => open(route, isFocused))
                : open(route, isFocused)
            }
            style={styles.tab}
          >
            <TapBarIcon dotID={news[tab]?.dotID} focused={isFocused} routerKey={tab} />
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * Worked out once at load, so the side padding, capped at 16, doesn't follow a later change of
 * width. The overlap of 32 equals the corner radius.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    // The screen shows behind the round corners.
    marginTop: -32,
    paddingTop: 16,
    paddingHorizontal: Math.min(widthPercentageToDP(4.3), 16),
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: STYLES.NEUTRAL_BLUE_100,
    backgroundColor: STYLES.WHITE,
    ...getBoxShadow(STYLES.SHADOW_COLOR_2),
  },
  tab: { flex: 1 },
});
