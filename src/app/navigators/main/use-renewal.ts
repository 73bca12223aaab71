import { useEffect } from 'react';
import { useStore } from 'react-redux';

import {
  renewInvitations,
  renewMyProfile,
  renewNotifications,
  renewThreads,
  type ApplicationState,
} from '@dmrdev/valtry';
import { isFresh } from '@/app/helpers/is-fresh';
import { NavigationService } from '@/app/navigation/navigation-service';
import { onReturn } from '@/platform/app-state';

type Renew = (state: ApplicationState) => { type: string } | null;

const me: Renew = ({ auth, monprofil }) =>
  auth.uuid && !isFresh(monprofil.monprofil) ? renewMyProfile(auth.uuid) : null;

/** What each of these screens shows, and another device may have changed. */
const SHOWN: Record<string, Renew | undefined> = {
  Discovery: undefined,
  Search: undefined,
  Messages: renewThreads,
  Demandes: renewInvitations,
  Notifications: renewNotifications,
  MyAccount: me,
};

/** Whoever goes to and fro between the tabs finds the same. */
const FRESH_MS = 5_000;
/** A page that comes into sight gets the focus, too. */
const AT_ONCE_MS = 1_000;

const findScreen = () => NavigationService.container.getCurrentRoute()?.name ?? '';

/**
 * Brings a list up to date quietly whenever the member turns to it, by its tab or from elsewhere,
 * and when the line is back: the server doesn't tell what happened meanwhile, nor what the member
 * has done on another device.
 */
export function useRenewal() {
  const store = useStore<ApplicationState>();
  useEffect(() => {
    const { container } = NavigationService;
    const isOnline = () => Boolean(store.getState().signin.isConnectedInRealTime);
    /** A start loads by itself what it shows. */
    let since = Date.now();
    let renewed = new Map<string, number>();
    let shown = container.isReady() ? findScreen() : '';

    /** A screen that lies over them for a while changes nothing. */
    function turn() {
      const screen = findScreen();
      if (!(screen in SHOWN) || screen === shown) return;
      shown = screen;
      if (Date.now() - (renewed.get(screen) ?? since) < FRESH_MS) return;
      renewed.set(screen, Date.now());
      const action = SHOWN[screen]?.(store.getState());
      if (action) store.dispatch(action);
    }

    function renewAll(others: [screen: string, at: number][] = []) {
      shown = '';
      since = 0;
      renewed = new Map(others);
      if (container.isReady()) turn();
    }

    let lastReturn = 0;
    function comeBack() {
      if (Date.now() - lastReturn > AT_ONCE_MS) renewAll();
      lastReturn = Date.now();
    }

    let hadLine = isOnline();
    let wasOnline = hadLine;
    function followLine() {
      const before = wasOnline;
      wasOnline = isOnline();
      if (before === wasOnline) return;
      // The conversations are renewed with the line, whatever is in sight.
      if (wasOnline && hadLine) renewAll([['Messages', Date.now()]]);
      hadLine ||= wasOnline;
    }

    const stops = [
      container.addListener('state', turn),
      onReturn(comeBack),
      store.subscribe(followLine),
    ];
    return () => stops.forEach((stop) => stop());
  }, [store]);
}
