import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { Resting } from '@/platform/resting';

import { STYLES } from '@/app/theme';
import type { RouteParams } from '@/app/navigation/routes';
import { screenLayout } from '../screen-layout';
import { getScreen } from '../screens';
import { useFirstTab } from './first-tab';
import { SearchTab } from './SearchTab';
import { TabBar } from './TabBar';

const Tab = createBottomTabNavigator<RouteParams>();

function TabScene({ children }: { children: ReactNode }) {
  return <Resting isResting={!useIsFocused()}>{children}</Resting>;
}

/** A tab is built at its first visit and keeps its state; the way back leads through those seen. */
export function BottomTab() {
  const firstTab = useFirstTab();
  if (!firstTab) return null;
  return (
    <Tab.Navigator
      screenLayout={(screen) => <TabScene>{screenLayout(screen)}</TabScene>}
      backBehavior="history"
      initialRouteName={firstTab}
      screenOptions={{
        animation: 'none',
        headerShown: false,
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
