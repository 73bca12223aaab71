import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { useSelector, useStore } from 'react-redux';

import {
  addModalQueue,
  getSigninSuccess,
  report,
  selectIsMan,
  setActiveModal,
  setIsHighlightInvitationDisplayed,
  type ApplicationState,
} from '@dmrdev/valtry';
import { useIsCovered } from '@/app/components/modals/windows';
import { NavigationService } from '@/app/navigation/navigation-service';
import { hadWindow } from '@/app/navigation/open-windows';
import { storage } from '@/platform/storage';

import { ModalListContext } from '../host/registry';
import type { HideModal, ModalName, ShowModal } from '../host/types';
import { findNews, noteShown, useShownByScreen } from './highlights';
import { isAmongProfiles, isFreeInvitationDue, isTutorialDue, noteCompletionOffer } from './rules';
import { useCurrentScreen } from './use-current-screen';
import { useDelayCheckModal } from './use-delay-check-modal';

/** What the app offers by itself, by the names of the queue, and the modal that shows it. */
const OFFERS = {
  reactionTour: 'reactionTour',
  comeback: 'comeBack',
  freeInvitation: 'freeInvitation',
  highlightInvitation: 'highlightInvitation',
  evolve: 'askEvolveProfile',
  lastFreeInvitation: 'lastFreeInvitation',
  limitVisitProfile: 'limitVisitProfile',
} as const satisfies Record<string, ModalName>;

export type ModalQueueName = keyof typeof OFFERS;

const isOffer = (name: string): name is ModalQueueName => Object.hasOwn(OFFERS, name);

/** Offers that are due as soon as the member's data is there. */
const RULES: [ModalQueueName, (state: ApplicationState) => boolean | Promise<boolean>][] = [
  ['reactionTour', isTutorialDue],
  ['comeback', ({ signin }) => Boolean(signin.signin?.comeback_from)],
  ['freeInvitation', isFreeInvitationDue],
];

const isLoading = (state: ApplicationState) =>
  state.monprofil.isFetching ||
  state.monprofil.isFetchingMedias ||
  state.statistic.isFetching ||
  state.highlightedInvitations.isFetching;

/** What the member does there bears no interruption. */
const UNDISTURBED = ['BlurPhoto', 'VerificationLiveness', 'CardPayment', 'CongratulationPayment'];

/** The member is at something that no offer may cover. */
const isBusy = ({ monprofil, batchLandingMessage }: ApplicationState, screen: string) =>
  batchLandingMessage.open ||
  UNDISTURBED.includes(screen) ||
  (screen === 'SalePromo' && Boolean(monprofil.monprofil.hasAndroidPromo));

const isCall = (screen: string) => screen === 'Call' || screen === 'CallFeedback';

/** Hands the app's own offers to the modal host, one at a time and never over another modal. */
export function useFirstModal(showModal: ShowModal, hideModal: HideModal, isAskingPlace: boolean) {
  const store = useStore<ApplicationState>();
  const list = use(ModalListContext);
  const screen = useCurrentScreen();
  const isFocused = useIsFocused();
  const { active, queue } = useSelector((state: ApplicationState) => state.modal);
  const isReady = useSelector(
    (state: ApplicationState) => Boolean(state.monprofil.monprofil.uuid) && !isLoading(state),
  );
  const isCovered = useIsCovered();
  const isFree =
    useSelector((state: ApplicationState) => !isBusy(state, screen)) && isFocused && !isCovered;
  const comebackFrom = useSelector((state: ApplicationState) => state.signin.signin?.comeback_from);
  useDelayCheckModal();
  useShownByScreen(screen);

  const lastRun = useRef(Promise.resolve());
  const canCheck = isFocused && isReady && !isAskingPlace;
  useEffect(() => {
    if (!canCheck) return;
    const check = async () => {
      for (const [name, isDue] of RULES)
        if (list[OFFERS[name]] && (await isDue(store.getState())))
          store.dispatch(addModalQueue(name));
    };
    // Two at a time would both find the same offer due.
    lastRun.current = lastRun.current.then(check).catch(report('choosing a first offer'));
  }, [canCheck, screen, comebackFrom, list, store]);

  // Not before: a modal that the member opens takes the place of the active one.
  useEffect(() => {
    if (isFree && !active && queue.length) store.dispatch(setActiveModal(queue[0]));
  }, [isFree, active, queue, store]);

  const present = useEffectEvent(async (name: ModalQueueName) => {
    const skip = () => store.dispatch(setActiveModal(''));
    const entry = list[OFFERS[name]];
    // Nobody asked for it, so nobody misses one that can't be fetched.
    const hasFailed = await entry?.component
      .load?.()
      .then(() => false, report('fetching an offer', true));
    const news = name === 'highlightInvitation' ? await findNews(store.getState()) : [];
    const state = store.getState();
    const { signin } = state.signin;
    // The member may have gone on meanwhile.
    if (state.modal.active !== name || NavigationService.getCurrentScreen() !== screen) return;
    if (!entry || hasFailed) return skip();
    if (hadWindow()) return;
    switch (name) {
      case 'comeback':
        if (!signin?.comeback_from) return skip();
        showModal(OFFERS[name], { comebackFrom: signin.comeback_from });
        store.dispatch(getSigninSuccess({ ...signin, comeback_from: '' }));
        return;
      case 'highlightInvitation':
        if (!selectIsMan(state) || !news.length) return skip();
        if (isCall(screen)) return;
        store.dispatch(setIsHighlightInvitationDisplayed(true));
        showModal(OFFERS[name], { invitations: news.map(({ id = 0 }) => id) });
        await noteShown(news);
        return;
      case 'evolve':
        if (isCall(screen)) return;
        await noteCompletionOffer(state.monprofil.monprofil.uuid);
        break;
      case 'reactionTour':
        if (!isAmongProfiles(screen)) return;
        await storage.setItem('reactionTourDisplayed', 'true');
    }
    showModal(OFFERS[name]);
  });
  // The tutorial is about the profiles: elsewhere it closes, and comes back with them.
  const isTutorialLost = active === OFFERS.reactionTour && !isAmongProfiles(screen);
  useEffect(() => {
    if (isTutorialLost) hideModal(OFFERS.reactionTour);
  }, [isTutorialLost, hideModal]);
  useEffect(() => {
    if (isFree && isOffer(active)) void present(active);
  }, [isFree, active, screen]);
}
