import { useEffect, useRef, useState, type ReactNode } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { acknowledgeError, checkServiceClientOpen, type ApplicationState } from '@dmrdev/valtry';
import { showDialog } from '@/platform/dialogs';
import { getNetworkState, onNetworkChange } from '@/platform/network';

import { LoadingOverlay } from '@/app/components/waiting/LoadingOverlay';
import { NavigationService } from '@/app/navigation/navigation-service';
import { GlobalContext } from '@/app/hooks/global-context';
import { getDico } from '@/app/hooks/use-dictionary';
import { useOnChange } from '@/app/hooks/use-on-change';

/** Nobody waits longer, whatever became of the request, and whatever else has begun meanwhile. */
const LONGEST_LOADING = 10_000;

function useOverlay() {
  const [isLoadingGlobal, setIsLoading] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  function setIsLoadingGlobal(isLoading: boolean) {
    if (isLoading) {
      timer.current ??= setTimeout(() => setIsLoadingGlobal(false), LONGEST_LOADING);
    } else {
      clearTimeout(timer.current);
      timer.current = undefined;
    }
    setIsLoading(isLoading);
  }
  return { isLoadingGlobal, setIsLoadingGlobal };
}

/** A request failed while the device is offline: says so once, until it is back or "OK" is tapped. */
function useOfflineAlert() {
  const dispatch = useDispatch();
  const hasFailed = useSelector((state: ApplicationState) => state.catchError.error);
  useOnChange(hasFailed, async () => {
    if (!hasFailed) return;
    const { isConnected } = await getNetworkState();
    if (!isConnected) await showDialog('Network Error', 'Please reconnect and try again');
    dispatch(acknowledgeError());
  });
  useEffect(
    () =>
      onNetworkChange(({ isConnected }) => {
        if (isConnected) dispatch(acknowledgeError());
      }),
    [dispatch],
  );
}

/** What every screen can reach, signed in or not. */
export function GlobalProvider({ children }: { children: ReactNode }) {
  const dispatch = useDispatch();
  const overlay = useOverlay();
  useOfflineAlert();
  useEffect(() => NavigationService.setDispatch(dispatch), [dispatch]);
  return (
    <GlobalContext
      value={{
        ...overlay,
        getDico,
        setStateStatusSomeServices: (isOpen, service) =>
          dispatch(checkServiceClientOpen(isOpen, service)),
      }}
    >
      {children}
      <LoadingOverlay visible={overlay.isLoadingGlobal} />
    </GlobalContext>
  );
}
