import type { ApplicationState, Utilisateur } from '@dmrdev/valtry';

import { NavigationService } from './navigation-service';
import type { PaywallParams } from './params';

type Offers = Pick<ApplicationState, 'offers'>;

/** A choice of plans where there is more than one. */
export const getOffersScreen = ({ offers }: Offers) =>
  offers.eliteOffers?.length ? 'ChoosePlanSubscription' : 'Subscription';

/** Leads to the passes on sale; nothing happens while it isn't known which they are. */
export function openOffers(state: Offers, params?: PaywallParams) {
  if (!state.offers.isFetching) NavigationService.navigate(getOffersScreen(state), params);
}

interface Conversation {
  guest?: Utilisateur | null;
  threadId?: number;
}

export function openChat({ guest, threadId }: Conversation) {
  if (!guest?.uuid) return;
  NavigationService.setActiveChat(guest.uuid);
  NavigationService.navigate('Chat', { threadId: Number(threadId) || 0, uuid: guest.uuid, guest });
}

/** Closes the screens that lie above the tabs. */
export const openTab = (screen: 'Discovery' | 'Messages' | 'Demandes' | 'MyAccount') =>
  NavigationService.navigate('MainTab', { screen }, { pop: true });
