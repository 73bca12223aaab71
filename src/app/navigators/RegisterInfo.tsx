import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { AnimatedModalProvider } from '@/app/modals/host/AnimatedModalProvider';
import { registerScreens, type RouteParams } from '@/app/navigation/routes';
import { screenLayout } from './screen-layout';
import { getScreen } from './screens';

const Stack = createNativeStackNavigator<RouteParams>();

/** There is no way back from these: what they asked is saved. */
const WITHOUT_RETURN: readonly string[] = [
  'AddPhoto',
  'UploadPhotos',
  'WelcomeScreen',
  'Wedding',
  'SuccessSummary',
  'FinishRegistration',
  'CongratulationPromo',
];

/** The sign-up from the moment the account exists. */
export const RegisterInfo = () => (
  <AnimatedModalProvider>
    <Stack.Navigator
      screenLayout={screenLayout}
      initialRouteName="AddPhoto"
      screenOptions={({ route: { name } }) => ({
        headerShown: false,
        animation: name === 'CongratulationPromo' ? 'fade' : 'none',
        gestureEnabled: !WITHOUT_RETURN.includes(name),
      })}
    >
      {registerScreens.map((name) => (
        <Stack.Screen key={name} name={name} component={getScreen(name)} />
      ))}
    </Stack.Navigator>
  </AnimatedModalProvider>
);
