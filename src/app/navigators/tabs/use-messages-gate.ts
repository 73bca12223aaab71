import { useStore } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';

import { NavigationService } from '@/app/navigation/navigation-service';
import { openOffers } from '@/app/navigation/shortcuts';
import { loadMissing } from '@/app/service/load-missing';
import { whenState } from '@/app/service/when-state';

/** After a failure nobody knows who may; the list says what is wrong, a dead tab would not. */
const isKnown = ({ monprofil: { monprofil, error } }: ApplicationState) =>
  Boolean(monprofil.uuid || error);

/**
 * Opens the messages at a tap, if the member may read them. Who has none and no subscription sees
 * the offers in their place.
 */
export function useMessagesGate() {
  const store = useStore<ApplicationState>();

  function pass(open: () => void) {
    const { monprofil, messages, offers } = store.getState();
    const hasMessages = Boolean(messages.data?.length || messages.serviceMessages?.length);
    if (monprofil.monprofil.premium || hasMessages || !monprofil.monprofil.uuid) open();
    else openOffers({ offers });
  }

  return function tap(open: () => void) {
    if (isKnown(store.getState())) return pass(open);
    loadMissing(store);
    // Early in a start the tap waits for the profile, unless the member goes on meanwhile.
    const screen = NavigationService.getCurrentScreen();
    void whenState(store, isKnown).then(
      () => NavigationService.getCurrentScreen() === screen && pass(open),
    );
  };
}
