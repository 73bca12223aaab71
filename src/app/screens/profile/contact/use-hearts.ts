/*
 * Decides how a profile's hearts look and where a press on one leads. A press needs the viewer's
 * own profile, then passes the check for an invitation already sent, the gates and the wait, and
 * ends in the invitation dialog. One that comes too early is kept: until the viewer is known it
 * starts over from the first check, while one made during the wait goes straight to the dialog
 * when the countdown ends.
 */
import { useNavigation } from '@react-navigation/native';
import { use, useRef } from 'react';
import { useSelector, useStore } from 'react-redux';

import {
  displaySuccess,
  MessageButtonAction,
  selectHasFullAccess,
  selectIsMan,
  selectMe,
  type ApplicationState,
} from '@dmrdev/valtry';
import { LOVE_DELAY } from '@/app/constants/tables';
import { useCountInterval } from '@/app/hooks/timing';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOnChange, useOnValue } from '@/app/hooks/use-on-change';
import { useSyncedRef } from '@/app/hooks/use-synced-ref';
import { MainContext } from '@/app/modals/main/MainContext';
import type { PaywallParams } from '@/app/navigation/params';
import type { Navigation } from '@/app/navigation/routes';
import type { DataReact } from '@/app/screens/inviting/params';

import type { ShownMember } from '../body/shown-member';
import type { ProfileViewProps } from '../body/types';
import { findReactionGate } from './gates';
import { useEarlyPress } from './use-early-press';
import { useGates } from './use-gates';

/**
 * A man gets the choice of plans while he isn't premium and there is at least one elite offer; for
 * anybody else `isElite` alone decides. A premium man therefore lands on 'Subscription' whatever
 * the offers hold.
 */
function getPayScreen(state: ApplicationState) {
  const { premium, isElite } = selectMe(state);
  const hasChoice = selectIsMan(state) ? !premium && state.offers.eliteOffers?.length : isElite;
  return hasChoice ? 'ChoosePlanSubscription' : 'Subscription';
}

/** How all hearts of a profile look, and what they do. */
export function useHearts(props: ProfileViewProps, { isActive, isBlocked }: ShownMember) {
  const { uuid, profile, viewOnly } = props;
  const { getDico } = useDictionary();
  const store = useStore<ApplicationState>();
  const navigation = useNavigation<Navigation>();
  const { showModal, hideModal } = use(MainContext);
  const stopAt = useGates();
  // A pass spares the wait before a heart can be given.
  const isExempt = useSelector(selectHasFullAccess);
  const countdown = useCountInterval(LOVE_DELAY, uuid, isExempt || viewOnly);
  // Read at the press, so that the seconds redraw nothing.
  const wait = useSyncedRef(countdown);
  // The last heart pressed during the wait; another press replaces it. It is a ref because nothing
  // on screen depends on it.
  const pending = useRef<DataReact>(undefined);
  // `onReactInvitation` can be passed ahead of its place in the text because function declarations
  // are hoisted; a `const` arrow would fail here.
  const early = useEarlyPress(onReactInvitation);
  const fettle = profile?.reactionFettle;

  const onNavigatePayScreen = (why?: PaywallParams) =>
    navigation.navigate(getPayScreen(store.getState()), why);

  // Makes no checks of its own besides the profile, so callers must have the gates and the wait
  // behind them.
  function openInvitation(dataReact: DataReact) {
    const { source, onSkip, showFirstInvitation, refetchProfile, fromScreen } = props;
    if (!profile) return;
    showModal('sendInvitation', {
      profile,
      dataReact,
      source,
      onNext: onSkip,
      showFirstInvitation,
      refetchProfile,
      onNavigatePayScreen,
      fromScreen,
      visitProfileRemain: props.visitProfileRemain,
    });
  }

  function onReactInvitation(dataReact: DataReact) {
    const viewer = store.getState().monprofil;
    if (!uuid || !profile) return;
    // Without the viewer's profile the gates would be judged on missing data, so this has to stay
    // ahead of them.
    if (!viewer.monprofil.uuid) return early.keep(dataReact);
    // Comes before the gates, so nobody is sent off to add a photo for an invitation that has
    // already gone out.
    if (profile.myMessageButton?.action === MessageButtonAction.Sent) {
      const words = getDico('you_already_sent_an_invitation_to_user', { user: profile.name });
      return store.dispatch(displaySuccess(words));
    }
    if (stopAt(findReactionGate(fettle, viewer))) return;
    const { isTimeout, remainingTime } = wait.current;
    if (isTimeout) return openInvitation(dataReact);
    // The gates are passed at this point, which is why the end of the countdown may open the
    // invitation directly.
    pending.current = dataReact;
    showModal('nonPremiumReactModal', { profile, onNavigatePayScreen, remainingTime });
  }

  // Whoever has sat out the wait gets the invitation that they asked for.
  useOnChange(countdown.isTimeout, () => {
    const dataReact = pending.current;
    // Cleared before the conditions are tested, so a press whose dialog was closed in the meantime
    // isn't answered by a later countdown.
    pending.current = undefined;
    const isWaiting = store.getState().modal.active === 'nonPremiumReactModal';
    if (!dataReact || !isWaiting || !navigation.isFocused()) return;
    // The invitation is opened from the callback of the closing dialog, not beside it, to keep the
    // two in order.
    hideModal('nonPremiumReactModal', undefined, () => openInvitation(dataReact));
  });

  // An invitation that is still open was meant for the member before this one.
  useOnValue(uuid, () => {
    // A kept press would otherwise be answered with the profile of the new member.
    early.forget();
    if (store.getState().modal.active === 'sendInvitation') hideModal('sendInvitation');
  });

  // A view-only profile shows its hearts even without a fettle; otherwise one is needed that isn't
  // 'invisible'. Blocking hides them in both cases. With 'disabled' they are shown but marked as
  // disabled, and an inactive member's hearts are view-only.
  return {
    canReaction: !isBlocked && Boolean(viewOnly || (fettle && fettle !== 'invisible')),
    disabled: fettle === 'disabled',
    viewOnly: Boolean(viewOnly) || !isActive,
    /** Dimmed, but a press still tells how long to wait. */
    greyOut: !countdown.isTimeout,
    onClickEmoji: onReactInvitation,
  };
}

export type Hearts = ReturnType<typeof useHearts>;
