import { QueryClientProvider } from '@tanstack/react-query';
import { StatusBar } from 'expo-status-bar';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { AppRoot } from '@/platform/app-root';

import { FirebaseProvider } from './start-up/FirebaseProvider';
import { GlobalProvider } from './start-up/GlobalProvider';
import { Navigation } from './navigators/Navigation';
import { Banner } from './navigators/Banner';
import { queryClient } from './service/query-client';
import { StartFailure } from './start-up/StartFailure';
import { useStartUp } from './start-up/use-start-up';
import { isDarkMode } from './theme';

export function App() {
  const { store, retry } = useStartUp();
  if (retry) return <StartFailure onRetry={retry} />;
  // The splash screen still covers the app.
  if (!store) return null;
  return (
    <QueryClientProvider client={queryClient}>
      <Provider store={store}>
        <AppRoot>
          <SafeAreaProvider>
            <FirebaseProvider>
              <GlobalProvider>
                {/* Before the screens: the last one to speak decides. */}
                <StatusBar style={isDarkMode ? 'light' : 'dark'} />
                <Navigation />
                <Banner />
              </GlobalProvider>
            </FirebaseProvider>
          </SafeAreaProvider>
        </AppRoot>
      </Provider>
    </QueryClientProvider>
  );
}
