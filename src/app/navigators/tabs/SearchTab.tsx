import { useIsFocused } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { useStore } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import type { RouteParams, ScreenProps } from '@/app/navigation/routes';
import { beginBrowsing } from '@/app/screens/browse/first-member';
import { noHeader, screenLayout } from '../screen-layout';
import { getScreen } from '../screens';

const Stack = createNativeStackNavigator<RouteParams>();

/** Browsing has a navigator of its own, for the header above it. */
export function SearchTab({ route }: ScreenProps<'SearchTab'>) {
  const store = useStore<ApplicationState>();
  const isInSight = useIsFocused();
  // A member who is known already is drawn at once, unless a tap or a link has chosen another one.
  const [first] = useState(() =>
    isInSight && !route.params ? beginBrowsing(store.getState()) : undefined,
  );
  return (
    <Stack.Navigator
      screenLayout={screenLayout}
      screenOptions={{ ...noHeader, gestureEnabled: false, animation: 'none' }}
    >
      <Stack.Screen name="Search" component={getScreen('Search')} initialParams={first} />
    </Stack.Navigator>
  );
}
