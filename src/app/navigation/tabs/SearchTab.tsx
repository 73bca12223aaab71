import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { RouteParams } from '../routes';
import { getScreen } from '../screens';

const Stack = createNativeStackNavigator<RouteParams>();

/** Browsing has a navigator of its own, for the header above it. */
export const SearchTab = () => (
  <Stack.Navigator screenOptions={{ headerShown: false, gestureEnabled: false, animation: 'none' }}>
    <Stack.Screen name="Search" getComponent={getScreen('Search')} />
  </Stack.Navigator>
);
