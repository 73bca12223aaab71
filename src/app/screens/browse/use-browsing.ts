import { useStore } from 'react-redux';

import {
  displayError,
  isMember,
  limitVisitProfile,
  ListUserService,
  resetVisitedUserList,
  type ApplicationState,
  type Id,
} from '@dmrdev/valtry';
import { useSyncedRef } from '@/app/hooks/use-synced-ref';
import { lacksPhoto } from '@/app/modals/main/use-photo-check';
import type { ScreenProps } from '@/app/navigation/routes';
import { noteSuperInvitationOffer } from '@/app/screens/profile/contact/use-follow-ups';
import { useEarlyPress } from '@/app/screens/profile/contact/use-early-press';
import { useGates } from '@/app/screens/profile/contact/use-gates';
import { sendSkip } from '@/app/screens/profile/queries';
import { useEndedConnection } from '@/app/screens/profile/use-ended-connection';

import { paysForVisits } from './limits';
import { askNextPage, findNext, selectEntries, whenPageCame } from './lists';
import { PROMO_EVERY, takeFeedPromo } from './promos/rotation';

/** The next page is asked for this close to the end of the list. */
const PAGE_AHEAD = 4;

interface Browsing {
  navigation: ScreenProps<'Search'>['navigation'];
  uuid?: Id;
  visitsLeft?: number;
  openPaywall: () => void;
  /** The list has ended, and the member stays with the last of it. */
  onNobodyLeft: () => void;
}

/** Gives the step to the next member, with all that may come in between. */
export function useBrowsing(browsing: Browsing) {
  const { navigation, uuid, visitsLeft, openPaywall, onNobodyLeft } = browsing;
  const store = useStore<ApplicationState>();
  const { dispatch, getState } = store;
  const stopAt = useGates();
  // The invitation's modal holds on to the step, and calls it later.
  const shown = useSyncedRef({ uuid, visitsLeft });
  const early = useEarlyPress(skipEarly);

  const getEntries = () => selectEntries(getState(), ListUserService.getCurrentList());

  function lengthenList() {
    const request = askNextPage(getState(), ListUserService.getCurrentList());
    if (request) dispatch(request);
  }

  function moveTo(index: number, canBack = false) {
    const entries = getEntries();
    const user = entries[index];
    const list = ListUserService.getCurrentList();
    ListUserService.setNavigateInfo({ index, uuid: user.uuid, list, user, isRefused: true });
    ListUserService.setLastBackFrom(null);
    navigation.setParams({
      uuid: user.uuid,
      guest: user,
      canBack,
      isBack: false,
      feedPromoType: '',
    });
    if (index > entries.length - PAGE_AHEAD) lengthenList();
  }

  /** Tells whether there was somebody to move on to. */
  function moveOn(canBack?: boolean) {
    const next = findNext(getEntries(), ListUserService.getNavigateInfo(), shown.current.uuid);
    if (next >= 0) moveTo(next, canBack);
    return next >= 0;
  }

  /** At the end of what has come so far the next page decides. */
  async function leave(left: Id | undefined, canBack?: boolean) {
    const { list: source, uuid: last } = ListUserService.getNavigateInfo();
    if (!moveOn(canBack)) {
      lengthenList();
      const hasCome = await whenPageCame(store, source);
      if (ListUserService.getUuid() !== last) return;
      if (!moveOn(canBack))
        return hasCome ? onNobodyLeft() : void dispatch(displayError('error_try_again'));
    }
    if (left) sendSkip(left, source);
  }

  function showPromo() {
    const { visitedUserList, monprofil } = getState();
    if (visitedUserList.length < PROMO_EVERY) return false;
    void noteSuperInvitationOffer();
    dispatch(resetVisitedUserList());
    const feedPromoType = takeFeedPromo(monprofil.monprofil);
    if (feedPromoType) navigation.setParams({ feedPromoType, canBack: true });
    return Boolean(feedPromoType);
  }

  /** After a second chance, browsing goes on where the member had turned back. */
  function returnAfterBack() {
    const left = ListUserService.getLastBackFrom()?.uuid;
    if (!left) return false;
    const index = getEntries().findIndex(isMember(left));
    if (index >= 0) moveTo(index);
    else ListUserService.setCurrentIndex(-1);
    ListUserService.setLastBackFrom(null);
    return index >= 0;
  }

  useEndedConnection(uuid, () => moveOn() || lengthenList());

  function skipEarly({ canBack }: { canBack?: boolean }) {
    onSkip(canBack);
  }

  function onSkip(canBack?: boolean) {
    const state = getState();
    const me = state.monprofil.monprofil;
    const { uuid: left, visitsLeft = Infinity } = shown.current;
    if (!me.uuid) return early.keep({ canBack });
    if (stopAt(lacksPhoto(state) ? 'addPhoto' : !me.faceVerified && 'face')) return;
    if (paysForVisits(state) && visitsLeft <= 0 && navigation.isFocused()) return openPaywall();
    if (showPromo()) return;
    dispatch(limitVisitProfile(() => void (returnAfterBack() || leave(left, canBack))));
  }
  return onSkip;
}
