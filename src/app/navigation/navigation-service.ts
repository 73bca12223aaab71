import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationAction,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import type { Dispatch } from 'redux';

import { setRNScreenState, toNumber } from '@dmrdev/valtry';
import { hasSession } from '@/app/helpers/session';

import { isHeld, untilFree } from './open-windows';
import { trackPageChange } from './page-tracking';
import { isSignedInScreen, type RouteName, type RouteParams } from './routes';

interface NavigateOptions {
  merge?: boolean;
  /** Back to a screen of this name that is open already. */
  pop?: boolean;
}

/** Parameters can be left out only where the screen can do without them. */
type Told<Name extends RouteName, Rest extends unknown[] = []> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name], ...Rest]
  : [params: RouteParams[Name], ...Rest];

export type TabKey = 'Discovery' | 'Search' | 'Messages' | 'Demandes' | 'MyAccount';

/** The tab of the search goes by the name of its first screen. */
export const toTabKey = (route: string) => (route === 'SearchTab' ? 'Search' : route) as TabKey;

type State = NavigationState | PartialState<NavigationState>;

/** What a navigator among these routes shows, once it has been drawn. */
const stateOf = (name: RouteName, state?: State): State | undefined =>
  state?.routes.find((route) => route.name === name)?.state;

/** Navigates for code that is no screen, and knows where the member is. */
class CustomNavigation {
  /** Of the container around all navigators. An action begins where the member is. */
  readonly container = createNavigationContainerRef<RouteParams>();
  private waiting?: NavigationAction;
  private storeDispatch?: Dispatch;
  private currentScreen = 'Startup';
  private lastScreen = 'Startup';
  private hasModal = false;
  private activeRouteKey = '';
  private bkgHasKeyboard = false;

  constructor() {
    void this.init();
  }

  /** Whoever is signed in begins among the members; called again after each sign-in. */
  async init() {
    if ((await hasSession()) && !isSignedInScreen(this.currentScreen))
      this.currentScreen = 'Search';
  }

  getDispatch = () => this.storeDispatch;
  setDispatch(dispatch: Dispatch) {
    this.storeDispatch = dispatch;
  }

  getCurrentNavigator = () => (this.container.isReady() ? this.container : null);

  /** "Startup" before the first screen. */
  getCurrentScreen = () => this.currentScreen;
  setCurrentScreen(name: string) {
    this.currentScreen = name;
  }

  getLastScreen = () => this.lastScreen;
  setLastScreen(name: string) {
    this.lastScreen = name;
  }

  /** The tab in sight, or the one below the screens that lie over it. */
  getActiveTab(): TabKey {
    const root = this.container.isReady() ? this.container.getRootState() : undefined;
    const tabs = stateOf('MainTab', stateOf('Main', root));
    return toTabKey(tabs?.routes[tabs.index ?? 0].name ?? 'Discovery');
  }

  /** Whether a window of the app lies over the screens. */
  getHasModal = () => this.hasModal;
  setHasModal(hasModal: boolean) {
    this.hasModal = hasModal;
  }

  /** The member whose conversation is open, or 0. It stays so while the app is out of sight. */
  getActiveChat() {
    const route = this.container.isReady() ? this.container.getCurrentRoute() : undefined;
    return route?.name === 'Chat' ? toNumber((route.params as RouteParams['Chat'])?.uuid) : 0;
  }

  /** The route that other code may send parameters to. */
  getRouteKeyActiveScreen = () => this.activeRouteKey;
  setRouteKeyActiveScreen(key: string) {
    this.activeRouteKey = key;
  }

  /** The member left the app with the keyboard open. */
  getBkgHasKeyboard = () => this.bkgHasKeyboard;
  setBkgHasKeyboard(hasKeyboard: boolean) {
    this.bkgHasKeyboard = hasKeyboard;
  }

  /** Reaches the routes of every navigator, whichever one the member is in. */
  navigate<Name extends RouteName>(
    name: Name,
    ...[params, options]: Told<Name, [options?: NavigateOptions]>
  ) {
    this.nestedNavigate(
      name === 'Search'
        ? // Its own navigator is there only once the tab has been seen.
          CommonActions.navigate('SearchTab', { screen: name, params }, options)
        : CommonActions.navigate(name, params, options),
      name,
    );
  }

  push<Name extends RouteName>(name: Name, ...[params]: Told<Name>) {
    this.nestedNavigate(StackActions.push(name, params));
  }

  replace<Name extends RouteName>(name: Name, ...[params]: Told<Name>) {
    this.nestedNavigate(StackActions.replace(name, params));
  }

  /** Leaves this screen as the only one of its navigator. */
  resetNavigate<Name extends RouteName>(name: Name, ...[params]: Told<Name>) {
    this.nestedNavigate(CommonActions.reset({ index: 0, routes: [{ name, params }] }));
  }

  goBack() {
    this.nestedNavigate(CommonActions.goBack());
  }

  /** Without a route key the screen on display gets them. */
  setParams(params: object, source?: string) {
    this.nestedNavigate({ ...CommonActions.setParams(params), ...(source && { source }) });
  }

  /**
   * Waits for the end of a call. While the screens are being changed for others, the last action
   * waits for the new ones.
   */
  nestedNavigate(action: NavigationAction, to?: RouteName) {
    if (isHeld()) return void untilFree().then(() => this.nestedNavigate(action, to));
    if (to) this.currentScreen = to;
    if (this.container.isReady()) this.container.dispatch(action);
    else this.waiting = action;
  }

  /** The container calls this once its first screen stands. */
  followWaiting() {
    const action = this.waiting;
    this.waiting = undefined;
    if (action) this.container.dispatch(action);
  }

  /** A change that `navigate` made is known already. */
  changePageTracking(name: string) {
    const from = this.currentScreen;
    if (name === from) return;
    this.lastScreen = from;
    this.currentScreen = name;
    void trackPageChange(from, name);
    this.storeDispatch?.(setRNScreenState({ screen: `${from} -> ${name}` }));
  }
}

export const NavigationService = new CustomNavigation();
