/*
 * Surrounds the signed-in screens with what they share through `MainContext`: the modal operations
 * and latest report, the photo check and the state of the subscription. Registered modals are
 * drawn beside the screens, not within them, so `Behind` can cover the screens alone. Hooks called
 * here also open modals by themselves, load the subscription and reset the liveness state, for as
 * long as the provider is mounted.
 */
import { useEffect, useState, type ComponentType, type ReactNode } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';

import { useRequestDone } from '@/app/hooks/use-request-done';
import { getMySubscription, resetLiveless, type ApplicationState } from '@dmrdev/valtry';
import { ViewPopupProvider } from '@/app/components/menus/ViewPopupContext';
import { useOnForegroundBackground } from '@/app/hooks/app-state';
import { useOnChange } from '@/app/hooks/use-on-change';
import { useUpdateDataMyProfile } from '@/app/hooks/use-update-data-my-profile';

import { Behind } from '../host/Behind';
import { useAnimateModal } from '../host/use-animate-modal';
import { useFirstModal } from '../queue/use-first-modal';
import { MainContext } from './MainContext';
import { usePhotoCheck } from './use-photo-check';
import { useTabLoader } from './use-tab-loader';

interface MainProviderProps {
  children: ReactNode;
  /** The member is being asked for their position; the app's own offers wait. */
  openLocationPermissionModal: boolean;
  /** Says that the member's pass is paused. */
  PausedNotice: ComponentType<{ visible: boolean; onDismiss: () => void }>;
}

/** What the screens of a signed-in member share: modals, the photo check, the paused pass. */
export function MainProvider({
  children,
  openLocationPermissionModal,
  PausedNotice,
}: MainProviderProps) {
  // `AnimateModal` is split off because it is drawn here; the rest goes into the context as it is.
  const { AnimateModal, ...modals } = useAnimateModal();
  const photoCheck = usePhotoCheck();
  const [isPauseShown, setIsPauseShown] = useState(false);
  const subscription = useSelector((state: ApplicationState) => state.subscription.data);

  useUpdateDataMyProfile();
  useFirstModal(modals.showModal, modals.hideModal, openLocationPermissionModal);
  useBrandChange(() => modals.showModal('forceSelvane'));
  useTabLoader();
  useLivenessReset();
  useSubscription();

  return (
    <MainContext
      value={{
        ...modals,
        ...photoCheck,
        datePauseSubscription: subscription?.datePauseSubscription,
        showRedirectToResumeSubscription: () => setIsPauseShown(true),
        // Without a product id, an empty string or 0 included, `proceed` isn't called and nothing
        // happens.
        onPressCheckPayFunction: (productId, proceed) => productId && proceed(),
      }}
    >
      <ViewPopupProvider>
        <Behind>{children}</Behind>
        {AnimateModal}
        <PausedNotice visible={isPauseShown} onDismiss={() => setIsPauseShown(false)} />
      </ViewPopupProvider>
    </MainContext>
  );
}

/** The server may send members over to the other brand's app. */
function useBrandChange(showNotice: () => void) {
  // Taken as a store, not through a selector, so the later callback reads the flag as it is at
  // that moment and changes to it cause no render. A repeated notice does no harm: `openModal`
  // ignores a name that is already on top.
  const store = useStore<ApplicationState>();
  useRequestDone('statistic', ({ statistic }) => {
    if (statistic.forceDownloadRuzavur) showNotice();
  });
  useOnForegroundBackground(() => {
    if (store.getState().statistic.statistic.forceDownloadRuzavur) showNotice();
  });
}

/** A face that no longer counts as verified can be checked anew. */
function useLivenessReset() {
  const dispatch = useDispatch();
  // `Boolean` makes a missing value and false the same, so going from one to the other doesn't
  // count as a change.
  const isVerified = useSelector(({ monprofil }: ApplicationState) =>
    Boolean(monprofil.monprofil.faceVerified),
  );
  useOnChange(isVerified, () => {
    // Only the step from verified to unverified resets; becoming verified passes through without a
    // dispatch.
    if (!isVerified) dispatch(resetLiveless());
  });
}

function useSubscription() {
  const store = useStore<ApplicationState>();
  useEffect(() => {
    // Looks at the state once on mounting and asks only if there is neither data nor a request
    // under way. As it doesn't subscribe, a failed request isn't repeated from here.
    const { data, isFetching } = store.getState().subscription;
    if (!data && !isFetching) store.dispatch(getMySubscription());
  }, [store]);
}
