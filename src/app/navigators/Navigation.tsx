import { DefaultTheme, NavigationContainer, type Theme } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { onBackButton } from '@/platform/back-button';
import { pageBack } from '@/platform/page-back';
import { hideSplash } from '@/platform/splash';

import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { getAppname } from '@/app/constants/brand';
import { ModalListContext } from '@/app/modals/host/registry';
import { isDarkMode, STYLES } from '@/app/theme';
import { ListModal } from './modals';
import { getAddresses } from './addresses';
import { HelpProvider } from './HelpProvider';
import { MainRoutes } from './MainRoutes';
import { MaintenanceWatch } from './maintenance';
import { NavigationService } from '@/app/navigation/navigation-service';
import { goBackInWindow } from '@/app/navigation/open-windows';
import { useShownMember } from './shown-member';
import { useFetchAhead } from './use-fetch-ahead';
import { useForcedUpdate } from './use-forced-update';
import { useLinks } from './use-links';

const theme: Theme = {
  ...DefaultTheme,
  dark: isDarkMode,
  colors: {
    ...DefaultTheme.colors,
    primary: STYLES.GREEN_500,
    background: STYLES.WHITE,
    card: STYLES.WHITE,
    text: STYLES.NEUTRAL_BLUE_900,
  },
};

const { container } = NavigationService;

pageBack.listen(goBackInWindow);

const trackPage = () =>
  NavigationService.changePageTracking(container.getCurrentRoute()?.name ?? '');

function handleReady() {
  NavigationService.followWaiting();
  trackPage();
  hideSplash();
}

/** All screens of the app. */
export function Navigation() {
  const { shown: member, isChanging } = useShownMember();
  const mustUpdate = useForcedUpdate();
  const [readyFor, setReadyFor] = useState<typeof member>();
  const isSigningIn = useLinks({ hasScreens: readyFor === member && !isChanging, mustUpdate });
  useFetchAhead(Boolean(member));
  return (
    <ModalListContext value={ListModal}>
      {/* Another member gets a new container: no way back leads into the screens of the last one. */}
      <NavigationContainer
        key={member ?? 'visitor'}
        documentTitle={{ formatter: getAppname }}
        linking={getAddresses(Boolean(member))}
        navigationInChildEnabled
        onReady={() => {
          handleReady();
          setReadyFor(member);
        }}
        onStateChange={trackPage}
        ref={container}
        theme={theme}
      >
        <BackKey />
        <HelpProvider>
          <MainRoutes isSignedIn={Boolean(member)} mustUpdate={mustUpdate} />
        </HelpProvider>
        <MaintenanceWatch />
      </NavigationContainer>
      {isSigningIn && (
        <View style={styles.cover}>
          <LoadingMaterialIndicator color={STYLES.GREEN_500} />
        </View>
      )}
    </ModalListContext>
  );
}

/** In a browser Escape goes back, as a phone's back key does. First here, so that modals go first. */
function BackKey() {
  useEffect(
    () =>
      onBackButton(() => {
        const canGoBack = container.isReady() && container.canGoBack();
        if (canGoBack) container.goBack();
        return canGoBack;
      }),
    [],
  );
  return null;
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: STYLES.WHITE,
  },
});
