import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { homeScreens, type RouteParams } from '@/app/navigation/routes';
import { noHeader, screenLayout } from './screen-layout';
import { getScreen } from './screens';

const Stack = createNativeStackNavigator<RouteParams>();

const fromTheRight = { animation: 'slide_from_right' } as const;

const OPTIONS: Partial<Record<(typeof homeScreens)[number], object>> = {
  Login: fromTheRight,
  ForgotPassword: { animation: 'slide_from_bottom' },
  CheckSmsCodeForgotPassword: fromTheRight,
  ChangeNewPassword: fromTheRight,
  ChangeNewPasswordSuccess: fromTheRight,
  CGU: fromTheRight,
  Privacy: fromTheRight,
  LegalNotice: fromTheRight,
  VPN: fromTheRight,
};

/** The screens of visitors: welcome, sign-in, and sign-up until the account exists. */
export const HomeStack = () => (
  <Stack.Navigator
    screenLayout={screenLayout}
    initialRouteName="Home"
    screenOptions={{ ...noHeader, animation: 'none' }}
  >
    {homeScreens.map((name) => (
      <Stack.Screen key={name} name={name} component={getScreen(name)} options={OPTIONS[name]} />
    ))}
  </Stack.Navigator>
);
