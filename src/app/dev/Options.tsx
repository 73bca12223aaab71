/*
 * Draws three rows of links that set the section, theme and language of the kit page. Each row is
 * a Line, which marks the chosen name by colour and underline and passes a pressed name to its
 * onChoose; the choices themselves are kept elsewhere.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { restartApp } from '@/platform/restart';

import { Link } from '../components';
import { useLocale } from '../hooks/use-dictionary';
import { LANGUAGES, setLanguage } from '../i18n';
import { isDarkMode, STYLES } from '../theme';
import { setThemeMode } from '../theme/mode';

/**
 * Name ties the three together, so onChoose accepts exactly the names on offer.
 */
interface OptionsProps<Name extends string> {
  names: readonly Name[];
  chosen: Name;
  onChoose: (name: Name) => void;
}

function Line<Name extends string>({ names, chosen, onChoose }: OptionsProps<Name>) {
  return (
    <ScrollView
      horizontal
      contentContainerStyle={styles.line}
      showsHorizontalScrollIndicator={false}
    >
      {names.map((name) => (
        <Link
          key={name}
          color={name === chosen ? STYLES.GREEN_600 : STYLES.NEUTRAL_BLUE_600}
          onPress={() => onChoose(name)}
          text={name}
          textDecorationLine={name === chosen ? 'underline' : undefined}
        />
      ))}
    </ScrollView>
  );
}

/**
 * The mode is set before the restart because style sheets such as the one below take their colours
 * once, on import.
 */
function chooseTheme(mode: 'light' | 'dark') {
  setThemeMode(mode);
  restartApp();
}

/** Section, theme and language of the page. */
export const Options = <Name extends string>(sections: OptionsProps<Name>) => (
  <View style={styles.options}>
    <Line {...sections} />
    <Line chosen={isDarkMode ? 'dark' : 'light'} names={['light', 'dark']} onChoose={chooseTheme} />
    <Line chosen={useLocale()} names={LANGUAGES} onChoose={setLanguage} />
  </View>
);

const styles = StyleSheet.create({
  options: { gap: 8, padding: 12, backgroundColor: STYLES.NEUTRAL_BLUE_050 },
  line: { gap: 16 },
});
