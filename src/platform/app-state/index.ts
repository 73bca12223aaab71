import { AppState, type AppStateStatus } from 'react-native';

export { onReturn } from './return';

export type AppStatus = 'active' | 'inactive' | 'background';

const toStatus = (status: AppStateStatus | null): AppStatus =>
  status === 'inactive' || status === 'background' ? status : 'active';

export const getAppStatus = () => toStatus(AppState.currentState);

/** Returns the function that ends the subscription. */
export function onAppStatusChange(listener: (status: AppStatus) => void) {
  const subscription = AppState.addEventListener('change', (status) => listener(toStatus(status)));
  return () => subscription.remove();
}
