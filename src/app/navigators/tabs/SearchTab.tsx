import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { RouteParams } from '@/app/navigation/routes';
import { screenLayout } from '../screen-layout';
import { getScreen } from '../screens';

const Stack = createNativeStackNavigator<RouteParams>();

/** Browsing has a navigator of its own, for the header above it. */
export const SearchTab = () => (
  <Stack.Navigator
    screenLayout={screenLayout}
    screenOptions={{ headerShown: false, gestureEnabled: false, animation: 'none' }}
  >
    <Stack.Screen name="Search" component={getScreen('Search')} />
  </Stack.Navigator>
);
