import type { Id } from '../core/state/ids';
import { count, or, recordOf, text, yes, type Json } from '../helpers/fields';
import { isOn, type Amount } from '../helpers/received';

/** A subscription plan or a promotion, as the server offers it. */
export class Offer extends recordOf({
  id: or<Id>('id', 0),
  title: or('title', ''),
  headline: or('headline', ''),
  catcher: or('catcher', ''),
  periodicity: or('periodicity', ''),
  amount: or('amount', ''),
  total: or('total', ''),
  popular: or<unknown>('popular', false),
  /** The usual price, beside that of a promotion. */
  regularTotal: or('regular_total', ''),
  month: or<Amount>('month', 1),
  discountPercent: or('discount_percent', ''),
  /** Such as "3D". */
  freeTrial: or('free_trial', ''),
  creditCard: or<unknown>('creditcard', null),
  discountOneMonth: yes('discount_onemonth'),
  shortDesc: or('short_desc', ''),
  /** The offer that this one discounts. */
  baseFromOfferId: or<Id>('base_from_offerid', 0),
  discount: or<Amount>('discount', 0),
  /** The most advantageous one. */
  semiPopular: yes('semi_popular'),
  headHighlight: or('head_highlight', ''),
}) {}

/** The dates of a cancellation that the member has asked for. */
const cancellation = ({ stateDesabo }: Json) =>
  (typeof stateDesabo === 'object' ? stateDesabo : null) as {
    dateDemande?: string;
    dateConfirmation?: string;
  } | null;

/** 0, also as a text, is no date. */
const moment = (key: string) => (json: Json) => (isOn(json[key]) ? (json[key] as string) : 0);

/** The member's current subscription. */
export class Subscription extends recordOf({
  id: or<Id>('abonnement', 0),
  name: text('abo_name'),
  /** The channel of payment: "stripe", "itunes" or "google". */
  kind: text('type'),
  isTest: yes('test'),
  subscriptionTitle: text('subscription_title'),
  /** "W" for a weekly one. */
  unit: text('unit'),
  date_start: text('date_start'),
  dateRebill: text('date_rebill'),
  /** false: nobody has asked to cancel. */
  stateDesabo: (json: Json) => (cancellation(json) ? undefined : false),
  unsubscribeDateAsk: (json: Json) => cancellation(json)?.dateDemande,
  unsubscribeDateConfirm: (json: Json) => cancellation(json)?.dateConfirmation,
  canPauseSubscription: yes('can_pause_subscription'),
  canResumeSubscription: yes('can_resume_subscription'),
  daysPausedSubscription: count('days_paused_subscription'),
  datePauseSubscription: moment('date_pause_subscription'),
  dateEndPauseSubscription: moment('date_end_pause_subscription'),
  daysCanResumeSubscription: count('days_can_resume_sub'),
}) {}
