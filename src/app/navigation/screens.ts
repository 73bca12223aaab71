import type { ComponentType } from 'react';

import { Discovery } from '../screens/discovery';
import { Login } from '../screens/login';
import { Maintenance, VPN } from '../screens/status';
import { Home } from '../screens/welcome';
import { MyAccountStandIn, StandIn } from './StandIn';
import type { RouteName } from './routes';

// A screen's parameters are its own business.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
type Screen = ComponentType<any>;

/** Functions, so that a screen's code is read when the screen is first opened. */
const screens: Partial<Record<RouteName, () => Screen>> = {
  Home: () => Home,
  Login: () => Login,
  Discovery: () => Discovery,
  MyAccount: () => MyAccountStandIn,
  Maintenance: () => Maintenance,
  VPN: () => VPN,
};

/** A screen that isn't built yet shows its name. */
export const getScreen = (name: RouteName) => screens[name] ?? (() => StandIn);
