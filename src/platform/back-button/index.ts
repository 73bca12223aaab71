import { BackHandler } from 'react-native';

/**
 * The phone's back key. The youngest handler is asked first; one that returns true ends it.
 * Returns the function that ends the subscription.
 */
export function onBackButton(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
