import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';

import { limitVisitProfile, type ApplicationState, type ContactRequest } from '@dmrdev/valtry';
import { needsPass, type Viewer } from '@/app/hooks/use-viewer';
import { usePhotoRule } from '@/app/modals/main/use-photo-rule';
import type { Navigation } from '@/app/navigation/routes';
import { getOffersScreen, openOffers } from '@/app/navigation/shortcuts';

import type { CardActions } from '../card/types';

const WHY = { limitType: 'acceptInvitation' };

/** What a card does in the received list, where a photo and a man's pass come first. */
export function useCardActions(
  viewer: Viewer,
  answering: Omit<CardActions, 'onOpen'>,
): CardActions {
  const store = useStore<ApplicationState>();
  const navigation = useNavigation<Navigation>();
  const withPhoto = usePhotoRule();

  function open(invitation: ContactRequest) {
    const guest = invitation.from;
    if (!guest?.uuid || needsPass(viewer)) return openOffers(store.getState(), WHY);
    const params = { uuid: guest.uuid, guest, invitation, showInvitationInfo: false };
    store.dispatch(limitVisitProfile(() => navigation.navigate('Profile', params)));
  }

  function discuss(invitation: ContactRequest) {
    if (!needsPass(viewer)) return answering.onDiscuss(invitation);
    const state = store.getState();
    navigation.navigate(
      state.offers.isFetching ? 'ChoosePlanSubscription' : getOffersScreen(state),
      WHY,
    );
  }

  const guarded = (action: CardActions['onOpen']) => (invitation: ContactRequest) =>
    withPhoto(() => action(invitation));
  return {
    ...answering,
    onOpen: guarded(open),
    onDiscuss: guarded(discuss),
    onAccept: guarded(answering.onAccept),
    onRefuse: guarded(answering.onRefuse),
  };
}
