import { CommonActions } from '@react-navigation/native';

import type { ApplicationState, Id, Utilisateur } from '@dmrdev/valtry';

import { NavigationService } from './navigation-service';
import type { PaywallParams } from './params';
import { tabbarScreens, type RouteName } from './routes';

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
  threadId?: Id;
}

export function openChat({ guest, threadId }: Conversation) {
  if (!guest?.uuid) return;
  NavigationService.navigate('Chat', { threadId: threadId || 0, uuid: guest.uuid, guest });
}

/** Closes the screens that lie above the tabs. */
export const openTab = (screen: 'Discovery' | 'Messages' | 'Demandes' | 'MyAccount') =>
  NavigationService.navigate('MainTab', { screen }, { pop: true });

/** Reaches a tab, or a screen above the tabs, whose name comes from outside. */
export function navigateToScreen(screen: RouteName, params?: object) {
  const isTab = (tabbarScreens as readonly string[]).includes(screen);
  NavigationService.nestedNavigate(
    isTab
      ? CommonActions.navigate('MainTab', { screen, params }, { pop: true })
      : CommonActions.navigate(screen, params),
  );
}

/** Lets the tab come up before a screen opens above it. */
const TAB_CHANGE = 100;

/** Opens a screen so that the way back leads to the member's own tab. */
export function openFromMyAccount(
  screen: 'BlurPhoto' | 'EditMyProfile' | 'EditMyDesires' | 'Settings',
) {
  const isThere = () => NavigationService.getActiveTab() === 'MyAccount';
  if (isThere()) return NavigationService.navigate(screen, undefined, { pop: true });
  openTab('MyAccount');
  setTimeout(() => isThere() && NavigationService.navigate(screen), TAB_CHANGE);
}
