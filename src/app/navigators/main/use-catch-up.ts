import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { Store } from 'redux';

import {
  enterChat,
  getMySubscription,
  leaveInvitations,
  renewInvitations,
  renewMyProfile,
  renewNotifications,
  renewThreads,
  turnToThreads,
  type ApplicationState,
} from '@dmrdev/valtry';
import { isFresh } from '@/app/helpers/is-fresh';
import { NavigationService } from '@/app/navigation/navigation-service';
import { renewLists } from '@/app/screens/discovery/load-lists';
import { readUuid, renewProfile } from '@/app/screens/profile/queries';
import { onReturn } from '@/platform/app-state';

type AppStore = Store<ApplicationState>;
type Table = Record<string, ((store: AppStore) => unknown) | undefined>;

const findRoute = () => {
  const { container } = NavigationService;
  return container.isReady() ? container.getCurrentRoute() : undefined;
};
const findScreen = () => findRoute()?.name ?? '';

/** What each of these screens shows, and another device may have changed. */
const SHOWN: Table = {
  Discovery: undefined,
  Search: undefined,
  Messages: ({ dispatch }) => dispatch(renewThreads(true)),
  Demandes: ({ dispatch }) => dispatch(renewInvitations()),
  Notifications: ({ dispatch }) => dispatch(renewNotifications()),
  MyAccount: undefined,
  // Whoever was led to the offers may have bought a pass elsewhere, and finds it on the way back.
  ChoosePlanSubscription: undefined,
  Subscription: undefined,
};

const renewShownProfile = () => {
  const { uuid } = (findRoute()?.params ?? {}) as { uuid?: unknown };
  return renewProfile(readUuid(uuid));
};

/** What loads by itself when the member goes there, and doesn't notice a return to the app. */
const LEFT_OPEN: Table = {
  Discovery: renewLists,
  Search: renewShownProfile,
  Profile: renewShownProfile,
  Settings: ({ dispatch }) => dispatch(getMySubscription(true)),
  Chat({ dispatch, getState }) {
    const { open } = getState().messageDetail;
    if (open) dispatch(enterChat(open.threadId, open.uuid));
  },
};

/** The pass and the boosts concern every screen. */
function renewMe({ dispatch, getState }: AppStore) {
  const { auth, monprofil } = getState();
  if (auth.uuid && !isFresh(monprofil.monprofil)) dispatch(renewMyProfile(auth.uuid));
}

/** Whoever stood first there takes his own place, which only the server knows. */
function leaveRequests({ dispatch, getState }: AppStore) {
  const { first } = getState().receivedInvitations;
  dispatch(leaveInvitations());
  if (getState().receivedInvitations.first !== first) dispatch(renewInvitations());
}

/** Whoever goes to and fro between the tabs finds the same. */
const FRESH_MS = 5_000;
/** A page that comes into sight gets the focus, too. */
const AT_ONCE_MS = 1_000;

/**
 * Brings what is in sight up to date quietly whenever the member turns to it, by its tab or from
 * elsewhere, and when the line is back: the server doesn't tell what happened meanwhile, nor what the
 * member has done on another device.
 */
export function useCatchUp() {
  const store = useStore<ApplicationState>();
  useEffect(() => {
    const isOnline = () => Boolean(store.getState().signin.isConnectedInRealTime);
    /** A start loads by itself what it shows. */
    let since = Date.now();
    let renewed = new Map<string, number>();
    let shown = findScreen();

    function renew(screen: string, ...tables: Table[]) {
      renewed.set(screen, Date.now());
      renewMe(store);
      for (const table of tables) table[screen]?.(store);
    }

    /** A screen that lies over them for a while changes nothing. */
    function turn() {
      const screen = findScreen();
      if (!(screen in SHOWN) || screen === shown) return;
      shown = screen;
      if (screen === 'Messages') store.dispatch(turnToThreads());
      // The notifications and the offers lie over the tab to which she comes back.
      if (NavigationService.getActiveTab() !== 'Demandes') leaveRequests(store);
      if (Date.now() - (renewed.get(screen) ?? since) >= FRESH_MS) renew(screen, SHOWN);
    }

    function renewAll(others: string[] = []) {
      const screen = findScreen();
      shown = screen in SHOWN ? screen : '';
      since = 0;
      renewed = new Map(others.map((other) => [other, Date.now()]));
      if (!renewed.has(screen)) renew(screen, SHOWN, LEFT_OPEN);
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
      if (wasOnline && hadLine) renewAll(['Messages', 'Chat']);
      hadLine ||= wasOnline;
    }

    const stops = [
      NavigationService.container.addListener('state', turn),
      onReturn(comeBack),
      store.subscribe(followLine),
    ];
    return () => stops.forEach((stop) => stop());
  }, [store]);
}
