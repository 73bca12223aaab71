import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useDispatch, useSelector } from 'react-redux';

import { displayError, type ApplicationState } from '@dmrdev/valtry';
import { useOnChange } from '@/app/hooks/use-on-change';
import { AnimatedModalProvider } from '@/app/modals/host/AnimatedModalProvider';
import { registerScreens, type RouteParams, type ScreenProps } from '@/app/navigation/routes';
import { asyncLogout } from '@/app/service/log-out';
import { noHeader, screenLayout } from './screen-layout';
import { getScreen } from './screens';

const Stack = createNativeStackNavigator<RouteParams>();

/** Among the members' screens no swipe leaves a payment, either. */
const PAYMENT: readonly string[] = ['CardPayment', 'CongratulationPayment'];

/** The sign-up from the moment the account exists. */
export function RegisterInfo({ navigation }: ScreenProps<'RegisterInfo'>) {
  const dispatch = useDispatch();
  // Toasts leave this one out, and the members' screens, which see to it, don't stand yet.
  const isSessionOver = useSelector(
    ({ showMessage }: ApplicationState) => showMessage.message === 'invalid_token',
  );
  useOnChange(isSessionOver, async () => {
    if (!isSessionOver) return;
    await asyncLogout(dispatch, true, true);
    navigation.replace('HomeStack');
    dispatch(displayError('bad_token'));
  });

  return (
    <AnimatedModalProvider>
      <Stack.Navigator
        screenLayout={screenLayout}
        initialRouteName="AddPhoto"
        screenOptions={({ route: { name } }) => ({
          ...noHeader,
          animation: name === 'CongratulationPromo' ? 'fade' : 'none',
          gestureEnabled: !PAYMENT.includes(name),
        })}
      >
        {registerScreens.map((name) => (
          <Stack.Screen key={name} name={name} component={getScreen(name)} />
        ))}
      </Stack.Navigator>
    </AnimatedModalProvider>
  );
}
