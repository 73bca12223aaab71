import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { rootReducer, type ApplicationState } from '@dmrdev/valtry';
import { ModalListContext } from '@/app/modals/host/registry';
import type { ModalList } from '@/app/modals/host/types';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 20, right: 0, bottom: 0, left: 0 },
};

const Stack = createNativeStackNavigator();

/** Draws something as a screen of the app, on a store without workers. */
export function renderInApp(element: ReactElement, modals: ModalList = {}) {
  const store = createStore(rootReducer);
  render(
    <QueryClientProvider client={new QueryClient()}>
      <Provider store={store}>
        <SafeAreaProvider initialMetrics={metrics}>
          <ModalListContext value={modals}>
            <NavigationContainer>
              <Stack.Navigator>
                <Stack.Screen name="Main">{() => element}</Stack.Screen>
              </Stack.Navigator>
            </NavigationContainer>
          </ModalListContext>
        </SafeAreaProvider>
      </Provider>
    </QueryClientProvider>,
  );
  return { ...store, getState: store.getState as () => ApplicationState };
}
