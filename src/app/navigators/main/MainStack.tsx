/*
 * Builds the signed-in app: hooks that run for as long as the member stays, one native stack, and
 * hosts for what lies over it. The hosts are siblings of the navigator inside `MainProvider`, so
 * they stay mounted whichever screen is open. Two hooks return something that is passed on, the
 * location prompt to the provider and the promotion opener to the foreground tasks.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { SuccessSkipModal } from '@/app/components/success-skip/SuccessSkipModal';
import { MainProvider } from '@/app/modals/main/MainProvider';
import { otherScreens, type RouteParams } from '@/app/navigation/routes';
import { RedirectToResumeSubscription } from '@/app/screens/paused-pass/RedirectToResumeSubscription';
import { noHeader, screenLayout } from '../screen-layout';
import { getScreen } from '../screens';
import { BottomTab } from '../tabs/BottomTab';
import { AccountVerification } from './AccountVerification';
import { BatchTracking } from './engagement/BatchTracking';
import { IncomingCallHost } from './IncomingCallHost';
import { ProductModalHost } from './ProductModalHost';
import { useCatchUp } from './use-catch-up';
import { useFirebase } from './use-firebase';
import { useForegroundTasks } from './use-foreground-tasks';
import { useInitProfile } from './use-init-profile';
import { useOpenPayment } from './use-open-payment';
import { usePromotion } from './use-promotion';
import { useRemoteConfig } from './use-remote-config';
import { useSessionUpkeep } from './use-session-upkeep';
import { useUnblockProfile } from './use-unblock-profile';

/**
 * Creating this inside the component would give a new navigator type on each render, which would
 * remount the screens and lose their state.
 */
const Stack = createNativeStackNavigator<RouteParams>();

const fromBelow = { animation: 'slide_from_bottom' } as const;

/**
 * A screen without an entry gets `undefined` here and keeps the navigator's own `simple_push`. The
 * durations are in milliseconds.
 */
const OPTIONS: Partial<Record<(typeof otherScreens)[number], object>> = {
  Subscription: fromBelow,
  Call: { ...fromBelow, animationDuration: 500 },
  EphemeralPicture: { ...fromBelow, animationDuration: 250 },
};

/** The app of a signed-in member: the tabs, and every screen above them. */
export function MainStack() {
  // React runs the effects of children before those of their parent, so on the first mount an
  // effect in these hooks comes after the ones in `BatchTracking`. Don't let that component rely
  // on work that they start in an effect.
  const { openLocationPermissionModal } = useInitProfile();
  const openPromotion = usePromotion();
  useSessionUpkeep();
  useOpenPayment();
  useCatchUp();
  // Takes the opener from `usePromotion`, so that hook has to be called first.
  useForegroundTasks(openPromotion);
  useUnblockProfile();
  useFirebase();
  useRemoteConfig();
  return (
    <MainProvider
      openLocationPermissionModal={openLocationPermissionModal}
      PausedNotice={RedirectToResumeSubscription}
    >
      {/* Before the screens: it changes the tab before that tab's header takes a code. */}
      <BatchTracking />
      <Stack.Navigator
        screenLayout={screenLayout}
        initialRouteName="MainTab"
        screenOptions={{
          ...noHeader,
          animation: 'simple_push',
          animationTypeForReplace: 'push',
          gestureEnabled: false,
        }}
      >
        <Stack.Screen name="MainTab" component={BottomTab} />
        {otherScreens.map((name) => (
          <Stack.Screen
            key={name}
            name={name}
            component={getScreen(name)}
            options={OPTIONS[name]}
          />
        ))}
      </Stack.Navigator>
      <ProductModalHost />
      <AccountVerification />
      <IncomingCallHost />
      <SuccessSkipModal />
    </MainProvider>
  );
}
