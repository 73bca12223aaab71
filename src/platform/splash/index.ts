import * as SplashScreen from 'expo-splash-screen';

/** Call it before anything is drawn. */
export function keepSplash() {
  SplashScreen.setOptions({ fade: true, duration: 300 });
  // Without it the first screen only shows a little earlier.
  SplashScreen.preventAutoHideAsync().catch(() => {});
}

export const hideSplash = () => SplashScreen.hide();
