import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue, useState, type ReactNode } from 'react';

import { Resting } from '@/platform/resting';

import { STYLES } from '@/app/theme';
import type { RouteParams } from '@/app/navigation/routes';
import { noHeader, screenLayout } from '../screen-layout';
import { getScreen } from '../screens';
import { useFirstTab } from './first-tab';
import { SearchTab } from './SearchTab';
import { TabBar } from './TabBar';

const Tab = createBottomTabNavigator<RouteParams>();

interface TabSceneProps {
  /** Already at the first drawing, not in the moment after it: whatever the app opens with. */
  isAtOnce: boolean;
  children: ReactNode;
}

/** A tap changes the tab at once; what was never open is built behind it, without blocking taps. */
function TabScene({ isAtOnce, children }: TabSceneProps) {
  const isBuilt = useDeferredValue(true, isAtOnce);
  return <Resting isResting={!useIsFocused()}>{isBuilt && children}</Resting>;
}

/** A tab is built at its first visit and keeps its state; the way back leads through those seen. */
export function BottomTab() {
  const firstTab = useFirstTab();
  const [isTapped, setIsTapped] = useState(false);
  if (!firstTab) return null;
  return (
    <Tab.Navigator
      screenLayout={(screen) => <TabScene isAtOnce={!isTapped}>{screenLayout(screen)}</TabScene>}
      backBehavior="history"
      initialRouteName={firstTab}
      screenListeners={{ tabPress: () => setIsTapped(true) }}
      screenOptions={{
        animation: 'none',
        ...noHeader,
        sceneStyle: { backgroundColor: STYLES.WHITE },
      }}
      tabBar={(props) => <TabBar {...props} />}
    >
      <Tab.Screen name="Discovery" component={getScreen('Discovery')} />
      <Tab.Screen name="SearchTab" getComponent={() => SearchTab} />
      <Tab.Screen name="Messages" component={getScreen('Messages')} />
      <Tab.Screen name="Demandes" component={getScreen('Demandes')} />
      <Tab.Screen name="MyAccount" component={getScreen('MyAccount')} />
    </Tab.Navigator>
  );
}
