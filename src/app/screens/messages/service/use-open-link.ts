import { CommonActions } from '@react-navigation/native';
import { useStore } from 'react-redux';

import {
  displayError,
  getPromo,
  openVerifyPhonePopup,
  type ApplicationState,
} from '@dmrdev/valtry';
import { isSelvane } from '@/app/constants/brand';
import { openAddress } from '@/app/navigation/links/open-address';
import { NavigationService } from '@/app/navigation/navigation-service';
import { isSignedInScreen } from '@/app/navigation/routes';

import { readLink } from './links';

/** Lets the tab come up before a screen opens above it. */
const TAB_CHANGE = 100;

/** The names are the server's: one that this app doesn't know leads nowhere. */
function openScreen(name: string, param?: string) {
  if (name === 'Profile') return NavigationService.navigate(name, { uuid: param });
  if (name === 'EnterCode') return NavigationService.navigate(name, { param });
  if (isSignedInScreen(name)) NavigationService.nestedNavigate(CommonActions.navigate(name));
}

function openOnTab(tab: string, screen?: string, param?: string) {
  const isThere = NavigationService.getActiveTab() === (tab === 'SearchTab' ? 'Search' : tab);
  NavigationService.nestedNavigate(
    CommonActions.navigate('MainTab', { screen: tab }, { pop: true }),
  );
  if (screen) setTimeout(() => openScreen(screen, param), isThere ? 0 : TAB_CHANGE);
}

/** Follows the link of a button in a service message of that type. */
export function useOpenLink() {
  const store = useStore<ApplicationState>();

  return (link: string, type?: string) => {
    const { sharedInfo, monprofil } = store.getState();
    const { premium, isElite } = monprofil.monprofil;
    const to = readLink(link, type, isSelvane ? 'selvane' : 'vindara');

    switch (to.kind) {
      case 'offer':
        if (sharedInfo.premium) return;
        return store.dispatch(getPromo({ code: to.code, fromScreen: 'ServiceMessage' }));
      case 'screen':
        if (to.screen.includes('EnterCode') && (premium || isElite)) return;
        if (to.screen === 'SearchFilter') return openOnTab('SearchTab', to.screen);
        return openScreen(to.screen, to.param);
      case 'tab':
        return openOnTab(to.tab, to.screen, to.paramOnTab);
      case 'phone':
        return store.dispatch(
          sharedInfo.phoneNumber
            ? displayError('already_added_phone')
            : openVerifyPhonePopup(false),
        );
      case 'outside':
        return void openAddress(to.url);
    }
  };
}
