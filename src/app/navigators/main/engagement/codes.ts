/*
 * Turns a code from a message or promotion into an action: opening a screen, offering a product,
 * asking for a promotion or answering a survey. `routeCode` gathers the code, the store and the
 * current profile into one context, looks for the first matching row and runs its action. Clearing
 * the code from the store is left to the caller.
 */
import type { Store } from 'redux';

import {
  batchSurveyQuestion,
  clearModalQueueSearchScreen,
  displayError,
  getPromo,
  hasBoost,
  hideBuyBackModal,
  hideBuyBoostModal,
  hideBuyIncognitoModeModal,
  hideBuySuperInvitationModal,
  showBuyBackModal,
  showBuyBoostModal,
  showBuyIncognitoModeModal,
  showBuySuperInvitationModal,
  type ApplicationState,
  type Utilisateur,
} from '@dmrdev/valtry';

import { NavigationService } from '@/app/navigation/navigation-service';
import {
  getOffersScreen,
  navigateToScreen,
  openFromMyAccount,
  openTab,
} from '@/app/navigation/shortcuts';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import { forgetSeenPromotion, openRunningPromotion } from '../use-promotion';

interface Context {
  code: string;
  me: Partial<Utilisateur>;
  store: Store<ApplicationState>;
}

/**
 * A string has to equal the whole code; a function decides for itself and may also look at the
 * profile.
 */
type Row = [matches: string | ((context: Context) => boolean), follow: (context: Context) => void];

const contains =
  (part: string) =>
  ({ code }: Context) =>
    code.includes(part);

const isWoman = ({ entity }: Context['me']) => entity === 2;
const hasEverything = ({ premium, isElite }: Context['me']) => Boolean(premium && isElite);

/**
 * Without a tracking id there is no event. The id is sent as JSON, so a string keeps its quotes.
 */
export function logMessageEvent(name: string, trackingId?: string) {
  if (trackingId)
    void LogService.sendLogAnalyticEvent(name, { trackingId: JSON.stringify(trackingId) });
}

/**
 * The click is logged here because `useEngagementMessages` leaves it out for paywalls. It stores
 * the payload before the code, so the tracking id is there to read; a code from elsewhere may have
 * none.
 */
function openPaywall({ store }: Context, screen: 'Subscription' | 'ChoosePlanSubscription') {
  const click = store.getState().deepLinkState.payloadBatchEvent;
  logMessageEvent(ANALYTIC_EVENTS.CLICK_BATCH_SCREEN, click?.trackingId);
  NavigationService.navigate(screen);
}

const PRODUCTS = {
  boost: { show: showBuyBoostModal, hide: hideBuyBoostModal },
  superInvitation: { show: showBuySuperInvitationModal, hide: hideBuySuperInvitationModal },
  back: { show: showBuyBackModal, hide: hideBuyBackModal },
  incognito: { show: showBuyIncognitoModeModal, hide: hideBuyIncognitoModeModal },
};

/** The message, and another product's offer, have closed by then. */
const BEFORE_PRODUCT = 1000;

/**
 * Returns the action for a row, so nothing is dispatched while the table is being built.
 */
const offerProduct =
  (name: keyof typeof PRODUCTS) =>
  ({ store }: Context) => {
    store.dispatch(clearModalQueueSearchScreen());
    // The product's own window is skipped: if it is open already, it stays open.
    for (const [other, { hide }] of Object.entries(PRODUCTS))
      if (other !== name) store.dispatch(hide());
    setTimeout(() => store.dispatch(PRODUCTS[name].show()), BEFORE_PRODUCT);
  };

/**
 * "subscription/123" leaves "123", which is sent as "MTIz"; a bare "subscription" leaves nothing
 * and asks for nothing. `btoa` throws on characters beyond Latin-1, which `routeCode` catches.
 */
function askForPromotion({ code, store }: Context) {
  const offer = code.slice('subscription/'.length);
  if (offer) store.dispatch(getPromo({ code: btoa(offer), fromScreen: 'BatchTracking' }));
}

function openHalfPrice({ me, store }: Context) {
  // Has to come before the attempt to open, so that an offer the member has already seen can be
  // shown again.
  forgetSeenPromotion();
  // A profile that is still to come brings the offer by itself.
  if (!openRunningPromotion(me) && me.uuid) store.dispatch(displayError('promo_not_available'));
}

/**
 * "promo-profile/no" gives the question "promo-profile" and the answer "no". The action takes them
 * the other way round, answer first.
 */
function answerSurvey({ code, store }: Context) {
  const [question, chosen] = code.split('/');
  if (question && chosen) store.dispatch(batchSurveyQuestion(chosen, question));
}

/** The first row that matches acts: "yes" and "no" hide in many a word. */
const ROWS: Row[] = [
  ['AddPhoto', () => openFromMyAccount('BlurPhoto')],
  [
    'Paywall',
    (context) => {
      // Does nothing for women, nor for members who have both `premium` and `isElite`. With
      // `premium` alone the offers still open.
      if (!isWoman(context.me) && !hasEverything(context.me))
        openPaywall(context, getOffersScreen(context.store.getState()));
    },
  ],
  [
    'femalePaywall',
    (context) => {
      // Here `isElite` alone decides; `premium` plays no part.
      if (isWoman(context.me) && !context.me.isElite)
        openPaywall(context, 'ChoosePlanSubscription');
    },
  ],
  ['editProfile', () => openFromMyAccount('EditMyProfile')],
  [
    'searchScreen',
    () => {
      // Navigates only from another tab. `BatchTracking` leaves this code in the store for that
      // screen's header.
      if (NavigationService.getActiveTab() !== 'Search') navigateToScreen('SearchTab');
    },
  ],
  [
    'boostProfile',
    // That tab shows the boosts that are left, and starts them.
    (context) => (hasBoost(context.me) ? openTab('MyAccount') : offerProduct('boost')(context)),
  ],
  [contains('subscription'), askForPromotion],
  [contains('android-promo/half-price'), openHalfPrice],
  ['messagesList', () => openTab('Messages')],
  ['invitationsList', () => openTab('Demandes')],
  ['notificationsList', () => NavigationService.navigate('Notifications')],
  ['superInvitationPaywall', offerProduct('superInvitation')],
  ['backProfilePaywall', offerProduct('back')],
  ['incognitoModePaywall', offerProduct('incognito')],
  [
    ({ code, me }) => code.includes('promo-profile') && !hasEverything(me),
    ({ code }) => NavigationService.navigate('EnterCode', { param: code.split('/')[1] ?? '' }),
  ],
  ['advanced-research', () => NavigationService.navigate('SearchFilter')],
  ['discovery', () => openTab('Discovery')],
  ['myProfile', () => openTab('MyAccount')],
  ['mySettings', () => openFromMyAccount('Settings')],
  ['contactFilters', () => openFromMyAccount('EditMyDesires')],
  [({ code }) => /yes|no/.test(code), answerSurvey],
];

/** Takes the member where the button of a message, or a promotion's link, wants them. */
export function routeCode(code: string, store: Store<ApplicationState>) {
  const context = { code, store, me: store.getState().monprofil.monprofil };
  // Order decides: "my-subscription/no" goes to the promotion row and never reaches the survey.
  // "promo-profile/no" opens `EnterCode`, unless the member has everything; then that row declines
  // and the survey gets it.
  const row = ROWS.find(([test]) => (typeof test === 'string' ? test === code : test(context)));
  // Covers only what the action does at once. The product offer that `offerProduct` delays by a
  // second runs outside it.
  try {
    row?.[1](context);
  } catch {
    // The code comes from outside: one that can't be read leaves the member where they are.
  }
}
