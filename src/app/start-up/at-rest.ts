import type { NavigationState, PartialState } from '@react-navigation/native';
import type { Store } from 'redux';

import { selectIsInCall, type ApplicationState } from '@dmrdev/valtry';
import { isUnderWay } from '@dmrdev/valtry/core/under-way';
import { getNetworkState } from '@/platform/network';

import { hasUnfinished } from '../hooks/use-unfinished';
import { NavigationService } from '../navigation/navigation-service';
import { hasWindow } from '../navigation/open-windows';
import { tabbarScreens, type RouteName } from '../navigation/routes';

/** The welcome and the tabs. Nobody writes there without a window. */
const FIRST_PAGES: readonly string[] = [
  'HomeStack',
  'Home',
  'Main',
  'MainTab',
  ...tabbarScreens,
] satisfies RouteName[];

const isOnFirstPages = (state?: NavigationState | PartialState<NavigationState>): boolean =>
  !state ||
  state.routes.every((one) => FIRST_PAGES.includes(one.name) && isOnFirstPages(one.state));

/**
 * Whether a restart would take nothing from the member, in sight or not. What is in doubt counts as
 * something, as does the app itself: without a network a browser couldn't load it again.
 */
export async function isAtRest(store: Store<ApplicationState>) {
  const { isConnected } = await getNetworkState();
  const state = store.getState();
  const isWritten = hasUnfinished() || Object.keys(state.form).length > 0;
  const isBusy = hasWindow() || isUnderWay() || selectIsInCall(state);
  const { container } = NavigationService;
  return (
    isConnected &&
    !isWritten &&
    !isBusy &&
    container.isReady() &&
    isOnFirstPages(container.getRootState())
  );
}
