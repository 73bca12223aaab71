import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';

import {
  clearApiError,
  getInsultWords,
  getMyProfile,
  getServiceMessages,
  getStatistic,
  reconnectXmpp,
  renewToken,
  selectMe,
  toNumber,
  useReduxStoreEventListener,
  type ApplicationState,
} from '@dmrdev/valtry';
import { getNetworkState, onNetworkChange } from '@/platform/network';
import { storage } from '@/platform/storage';

import { CONSTANTS } from '@/app/constants/links';
import { useOnForegroundBackground, useReloadApp } from '@/app/hooks/app-state';
import { useOnChange, useOnValue } from '@/app/hooks/use-on-change';
import { loadMissing } from '@/app/service/load-missing';
import { asyncLogout } from '@/app/service/log-out';
import { NavigationService } from '@/app/navigation/navigation-service';
import { isBusy } from '@/app/screens/invitations/requests';
import { selectAsksToLeave, selectIsLeaving } from '../shown-member';

/** Of the counters and the service's messages, on an iPhone too. */
const FRONT_END = CONSTANTS.WEBAPP_TYPE_ANDROID;

const POLL_EVERY = 30_000;
const RENEW_AFTER = 1_800_000;

/** Asks for the counters, and renews a session that is getting old, while the app is in sight. */
function usePoll() {
  const dispatch = useDispatch();
  const { visible } = useOnForegroundBackground();
  const isOver = useSelector(selectIsLeaving);
  const lastPoll = useRef(0);
  useEffect(() => {
    if (isOver || visible !== 'active') return;
    async function poll() {
      // Each failure would tell the member once more that they are offline.
      if (!(await getNetworkState()).isConnected) return;
      lastPoll.current = Date.now();
      const statistic = getStatistic(true, FRONT_END);
      if (statistic) dispatch(statistic);
      const lastRenewal = Number(await storage.getItem('LAST_RENEW_TOKEN'));
      if (lastRenewal + RENEW_AFTER < Date.now()) dispatch(renewToken());
    }
    if (lastPoll.current + POLL_EVERY <= Date.now()) void poll();
    const timer = setInterval(poll, POLL_EVERY);
    return () => clearInterval(timer);
  }, [dispatch, isOver, visible]);
}

/** Whom the member has just answered or sent away may have been the only one whom the server counts. */
function useRecount() {
  const store = useStore<ApplicationState>();
  const isAnswering = useSelector(isBusy);
  useOnChange(isAnswering, () => {
    const { contactRequest } = store.getState().statistic.statistic;
    const statistic = !isAnswering && toNumber(contactRequest) && getStatistic(true, FRONT_END);
    if (statistic) store.dispatch(statistic);
  });
}

/** The session ends when the server says so: refused, or taken for fraud. */
function useForcedLogout() {
  const dispatch = useDispatch();
  const isRefused = useSelector(
    (state: ApplicationState) => state.apiError.error === 401 && !selectAsksToLeave(state),
  );
  const isOver = useSelector(selectIsLeaving);
  const hasStarted = useRef(false);

  useEffect(() => {
    // A refusal from before this session is over; if this one is refused, the first poll shows it.
    if (isRefused && hasStarted.current && !isOver)
      void asyncLogout(dispatch, true, true).then(() => dispatch(clearApiError()));
    else if (isRefused) dispatch(clearApiError());
    hasStarted.current = true;
  }, [dispatch, isOver, isRefused]);

  return async () => {
    await asyncLogout(dispatch, true, true);
    NavigationService.navigate('VPN', { referrer: 'signin' });
  };
}

function useRenewal(onFraud: () => void) {
  const { isFetching, error, data } = useSelector((state: ApplicationState) => state.renewToken);
  const { premium, isElite } = useSelector(selectMe);
  const { reloadApp } = useReloadApp();
  useOnChange(isFetching, (wasFetching) => {
    if (!wasFetching || error || !data) return;
    if (data.fraud) return onFraud();
    const roles = data.USER?.roles ?? [];
    const hasOtherRights =
      roles.includes('premium') !== Boolean(premium) ||
      roles.includes('elite') !== Boolean(isElite);
    if (data.params?.reloadapp && hasOtherRights) reloadApp(5000);
    else if (!data.showUpdateApp) void storage.removeItem('forceUpdate');
  });
}

function useFirstLoads() {
  const store = useStore<ApplicationState>();
  const unreadServiceMessages = useSelector(
    (state: ApplicationState) => state.statistic.statistic.messageService,
  );
  useEffect(() => {
    const { auth, monprofil } = store.getState();
    // A sign-in and the start of the app load it, too.
    const isMissing = !monprofil.monprofil.uuid && !monprofil.isFetching;
    if (auth.uuid && isMissing) store.dispatch(getMyProfile(auth.uuid));
    store.dispatch(getInsultWords());
  }, [store]);
  useOnValue(unreadServiceMessages, (isFirst) => {
    if (isFirst || toNumber(unreadServiceMessages)) store.dispatch(getServiceMessages(FRONT_END));
  });
}

/** Whatever shows that the server is within reach makes up for the loads that failed. */
function useRecovery() {
  const store = useStore<ApplicationState>();
  useReduxStoreEventListener('statisticSuccess', () => loadMissing(store));
  const recover = useEffectEvent(() => {
    loadMissing(store);
    void reconnectXmpp();
  });
  useEffect(() => onNetworkChange(({ isConnected }) => isConnected && recover()), []);
  useOnForegroundBackground(() => void reconnectXmpp());
}

/** Keeps a member's session alive, for as long as its screens are shown. */
export function useSessionUpkeep() {
  useFirstLoads();
  useRecovery();
  const signOutForFraud = useForcedLogout();
  useRenewal(signOutForFraud);
  usePoll();
  useRecount();
}
