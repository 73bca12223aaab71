import type { StackActionType } from '@react-navigation/native';

import type { Navigation } from './routes';

interface Screen {
  navigation: Pick<Navigation, 'dispatch' | 'getState'>;
  route: { key: string };
}

/** Pops or replaces this very screen, if it still stands. One that lies over it by now stays. */
export function onOwnScreen({ navigation, route }: Screen, action: StackActionType) {
  const { key, routes } = navigation.getState();
  if (routes.some((one) => one.key === route.key))
    navigation.dispatch({ ...action, source: route.key, target: key });
}
