import { AppState } from 'react-native';

/** Calls back when the member turns to the app again. Returns the function that ends it. */
export function onReturn(listener: () => void) {
  const subscription = AppState.addEventListener('change', (status) => {
    if (status === 'active') listener();
  });
  return () => subscription.remove();
}
