import { StackActions } from '@react-navigation/native';

import { onOwnScreen } from '@/app/navigation/own-screen';
import type { ProfileRouteParams } from '@/app/navigation/params';
import type { ScreenProps } from '@/app/navigation/routes';

/** The ways out of a profile. Each acts on this very screen, also while a chat lies over it. */
export function getExits(screen: ScreenProps<'Profile'>) {
  const { navigation } = screen;
  const leave = () => onOwnScreen(screen, StackActions.pop());
  return {
    leave,
    goOnTo: (params: ProfileRouteParams) =>
      onOwnScreen(screen, StackActions.replace('Profile', params)),
    backToDiscovery: () =>
      navigation.isFocused() ? navigation.popTo('MainTab', { screen: 'Discovery' }) : leave(),
  };
}
