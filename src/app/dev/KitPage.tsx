/*
 * Shows the component kit on a page of its own, one section at a time. KitPage sets the language,
 * waits for the fonts and then wraps Pieces in the providers, with sampleStore in place of live
 * data. Pieces keeps the chosen section and hands it to Options, which reports a new choice back
 * through setName.
 */
import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { AppRoot } from '@/platform/app-root';
import { hideSplash } from '@/platform/splash';

import { SuccessSkipModal } from '../components';
import { ViewPopupProvider } from '../components/menus';
import { useLocale } from '../hooks/use-dictionary';
import { setLanguage } from '../i18n';
import { STYLES } from '../theme';
import { loadFonts } from '@/platform/fonts';
import { Options } from './Options';
import { sampleStore } from './sample-store';
import { sections } from './sections';

/** Every piece of the kit in its states. */
export function KitPage() {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    // The longest words are German; the French brand stays French.
    void setLanguage('de');
    // Nothing is drawn until the fonts are there, so no text is first laid out in a substitute
    // font.
    void loadFonts().then(() => setReady(true));
    hideSplash();
  }, []);
  if (!isReady) return null;
  return (
    <Provider store={sampleStore}>
      <GestureHandlerRootView style={styles.page}>
        <SafeAreaProvider>
          <NavigationContainer documentTitle={{ enabled: false }}>
            <ViewPopupProvider>
              <AppRoot>
                <Pieces />
              </AppRoot>
              <SuccessSkipModal />
            </ViewPopupProvider>
          </NavigationContainer>
        </SafeAreaProvider>
      </GestureHandlerRootView>
    </Provider>
  );
}

function Pieces() {
  const locale = useLocale();
  const names = Object.keys(sections) as (keyof typeof sections)[];
  const [name, setName] = useState(names[0]);
  const Section = sections[name];
  // The key changes with section and locale, so either change mounts the list anew: it starts at
  // the top, and the section's own state is reset.
  return (
    <View style={styles.page}>
      <Options chosen={name} names={names} onChoose={setName} />
      <ScrollView key={`${name} ${locale}`} contentContainerStyle={styles.pieces} tabIndex={0}>
        <Section />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.NEUTRAL_BLUE_000 },
  pieces: { padding: 16, gap: 24 },
});
