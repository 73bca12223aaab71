import { StackActions, type StackActionType } from '@react-navigation/native';

import type { ProfileRouteParams } from '@/app/navigation/params';
import type { ScreenProps } from '@/app/navigation/routes';

/** The ways out of a profile. Each acts on this very screen, also while a chat lies over it. */
export function getExits({ navigation, route }: ScreenProps<'Profile'>) {
  function onThisScreen(action: StackActionType) {
    const { key, routes } = navigation.getState();
    if (routes.some((one) => one.key === route.key))
      navigation.dispatch({ ...action, source: route.key, target: key });
  }

  const leave = () => onThisScreen(StackActions.pop());
  return {
    leave,
    goOnTo: (params: ProfileRouteParams) => onThisScreen(StackActions.replace('Profile', params)),
    backToDiscovery: () =>
      navigation.isFocused() ? navigation.popTo('MainTab', { screen: 'Discovery' }) : leave(),
  };
}
