import { useStore } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { LOGIN_TYPES } from '@/app/constants/tables';
import { openAddress } from '@/app/navigation/links/open-address';
import { NavigationService } from '@/app/navigation/navigation-service';
import type { RouteName } from '@/app/navigation/routes';
import { getRouteMapWeblink } from '@/app/navigation/web-links';

import { splitFragment } from './links';

/** A page of the service opens as a screen of the app, any other page outside. */
export function useOpenLink() {
  const store = useStore<ApplicationState>();

  return (address: string) => {
    if (/^https?:\/\//i.test(address)) return void openAddress(address);
    const { path, hash } = splitFragment(address);
    const screen = getRouteMapWeblink(path);
    if (!screen) return;
    if (screen === 'Home') return NavigationService.navigate('Login');
    if (screen !== 'ForgotPassword')
      return NavigationService.navigate(screen as RouteName, { hash });

    const { countryCodeFromIP, countries } = store.getState();
    const code = countryCodeFromIP.data?.countryCode ?? 'FR';
    const selectedCountryPhone = countries.data?.find(({ id }) => id === code);
    const loginType = LOGIN_TYPES.EMAIL;
    NavigationService.navigate(screen, { loginType, selectedCountryPhone });
  };
}
