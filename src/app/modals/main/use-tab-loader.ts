import { useRef } from 'react';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { useGlobalLoading } from '@/app/hooks/global-context';
import { useOnChange } from '@/app/hooks/use-on-change';
import { NavigationService, type TabKey } from '@/app/navigation/navigation-service';

/** Nobody who writes in a chat is held up by the tab beneath it. */
const isOpen = (tab: TabKey) =>
  !NavigationService.getActiveChat() &&
  (NavigationService.getActiveTab() === tab || NavigationService.getCurrentScreen() === tab);

function useLoader(tab: TabKey, selectIsFetching: (state: ApplicationState) => boolean) {
  const { setLoadingGlobal } = useGlobalLoading();
  const isFetching = useSelector(selectIsFetching);
  const isShown = useRef(false);
  useOnChange(isFetching, () => {
    // What this tab didn't put up belongs to somebody else.
    if (isFetching ? !isOpen(tab) : !isShown.current) return;
    isShown.current = isFetching;
    setLoadingGlobal(isFetching);
  });
}

/**
 * Covers the app while the open tab loads its data. A list that comes for the first time has a sign
 * of its own, and leaves the way to the other tabs free.
 */
export function useTabLoader() {
  useLoader('Messages', ({ messages }) => messages.isFetching && messages.data.length > 0);
  useLoader(
    'Demandes',
    ({ receivedInvitations: { isFetching, data } }) => isFetching && data !== null,
  );
  useLoader('MyAccount', ({ monprofil }) => monprofil.isFetching);
}
