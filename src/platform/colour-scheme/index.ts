import { Appearance, type ColorSchemeName } from 'react-native';

export type ColourScheme = 'light' | 'dark';

const toScheme = (scheme: ColorSchemeName | null | undefined): ColourScheme =>
  scheme === 'dark' ? 'dark' : 'light';

/** The system's colours, whatever the member chose in the app. */
export const getColourScheme = () => toScheme(Appearance.getColorScheme());

/** Returns the function that ends the subscription. */
export function onColourSchemeChange(listener: (scheme: ColourScheme) => void) {
  const subscription = Appearance.addChangeListener(({ colorScheme }) =>
    listener(toScheme(colorScheme)),
  );
  return () => subscription.remove();
}
