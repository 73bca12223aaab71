import { put } from 'redux-saga/effects';

import { buildList } from '../core/build-list';
import type { ApiResponse } from '../core/http';
import { getData, resetReduxData, setReduxData, setReduxError } from '../core/request-actions';
import { action, nameTable } from '../core/state/action';
import { resultAction } from '../core/state/result-action';
import type { WorkerStep } from '../core/state/worker-step';
import { readStored } from '../core/stored-session';
import { isOn } from '../helpers/received';
import { MAN } from '../helpers/sides';
import { renewToken } from '../session/actions';
import { Offer } from './records';
import { displayError } from '../ui/toast-actions';
import type { OfferParams } from './subscription-modal-actions';

const NO_OFFER = 'No offer found!';
/** Prices depend on the store's country, which some devices know. */
const STORE_COUNTRY = { store_country: 'countryCodeGoogleAccount' } as const;

/** Included or not, or how many. */
export type BenefitValue = boolean | number | string;

/** What one advantage is worth in each plan, in the server's words. */
export interface Benefit {
  key: string;
  title?: string;
  subtitle?: string;
  basic?: BenefitValue;
  premium?: BenefitValue;
  plus?: BenefitValue;
  plus_week?: BenefitValue;
  elite?: BenefitValue;
  elite_week?: BenefitValue;
}

export interface OfferList {
  offers: Offer[];
  eliteOffers: Offer[];
  /** A benefit that the server didn't send leaves a hole; readers skip it. */
  benefits: (Benefit | undefined)[];
  canCreditCard: boolean;
  supportAlternativeBilling: boolean;
}

export const offerResults = {
  attempt: resultAction('offers', 'ATTEMPT'),
  success: resultAction<{ data: OfferList }>('offers', 'SUCCESS'),
  fail: resultAction<{ error: string }>('offers', 'FAIL'),
  error: resultAction<{ error: string }>('offers', 'ERROR'),
  choosePlan: resultAction<{ isEliteForMan: boolean }>('offers', 'UPDATE_ELITE_MAN'),
};

/** What a man is shown, in this order. */
const MENS_BENEFITS = [
  'invitation',
  'advance_search',
  'reaction_waiting',
  'invitation_sorting',
  'super_invitation',
  'boost_profile',
  'incognito',
  'badge_vip',
];

const toOffers = (entries: unknown): Offer[] =>
  Array.isArray(entries)
    ? buildList(
        'offers',
        entries,
        (entry) => new Offer(entry),
        ({ id, title, amount, total }) => id && (title || amount || total),
      )
    : [];

function* readBenefits(sent?: Record<string, object>): WorkerStep<OfferList['benefits']> {
  if (!sent) return [];
  const benefits: Benefit[] = Object.entries(sent).map(([key, benefit]) => ({ ...benefit, key }));
  const entity: string | null = yield readStored('entity');
  return Number(entity) === MAN
    ? MENS_BENEFITS.map((key) => benefits.find((benefit) => benefit.key === key))
    : benefits;
}

function* storeOffers({ CONTENT }: ApiResponse): WorkerStep {
  const offers = toOffers(CONTENT?.offers?.offer);
  if (!offers.length) {
    yield put(setReduxError('offers', NO_OFFER));
    return;
  }
  const benefits: OfferList['benefits'] = yield* readBenefits(CONTENT.benefits);
  const data: OfferList = {
    offers,
    eliteOffers: toOffers(CONTENT.elite_offers),
    benefits,
    canCreditCard: isOn(CONTENT.can_credit_card),
    supportAlternativeBilling: isOn(CONTENT.support_alternative_billing),
  };
  yield put(offerResults.success({ data }));
}

export const getOffers = (params?: OfferParams) =>
  getData('offers', {
    uriQueries: { type: params?.deviceOS || 'web', v: 2 },
    storeDataToUriQueries: STORE_COUNTRY,
    onSuccessHook: storeOffers,
  });

/** Asks for the offers, unless they are there or on their way. */
export const getMissingOffers = action('GET_MISSING_OFFERS');

/** The plan that a man looks at: elite, or the standard one. */
export const updateStateElitePlanForMan = (isEliteForMan: boolean) =>
  offerResults.choosePlan({ isEliteForMan });

export const getPromo = ({ code, fromScreen = '' }: { code: string; fromScreen?: string }) =>
  getData('promotion', {
    uriQueries: { code },
    storeDataToUriQueries: STORE_COUNTRY,
    *onSuccessHook({ CONTENT }): WorkerStep {
      const [data] = toOffers(CONTENT?.offers?.offer);
      if (!data) {
        yield put(setReduxError('promotion', NO_OFFER));
        // Whoever followed a link to it would see nothing happen.
        yield put(displayError('promo_not_available'));
        return;
      }
      yield put(
        setReduxData('promotion', {
          data,
          canCreditCard: isOn(CONTENT.can_credit_card),
          promoUsed: isOn(CONTENT.promo_used),
          promoBenefits: CONTENT.promo_benefits,
          fromScreen,
        }),
      );
    },
  });
export const resetPromo = () => resetReduxData('promotion');

export const getPromoProduction = (product_id: number | string) =>
  getData('promotionProduction', {
    uriQueries: { product_id },
    *onSuccessHook({ product, can_credit_card }): WorkerStep {
      yield put(
        product
          ? setReduxData('promotionProduction', {
              data: product,
              canCreditCard: isOn(can_credit_card),
            })
          : setReduxError('promotionProduction', NO_OFFER),
      );
    },
  });
export const resetPromoProduction = () => resetReduxData('promotionProduction');

export const getCanExpressPay = (os?: string) =>
  getData('canExpressPay', {
    uriQueries: { os },
    *onSuccessHook({ CONTENT }): WorkerStep {
      if (isOn(CONTENT?.force_reset_token)) yield put(renewToken({ reloadapp: true }));
      yield put(setReduxData('canExpressPay', { data: CONTENT }));
    },
  });

export const PromoCodeActionsTypes = nameTable('SET_APPLIED_PROMO_CODE');
/** The code that the next payment carries; the empty text for none. */
export const setAppliedPromoCode = action(
  PromoCodeActionsTypes.SET_APPLIED_PROMO_CODE,
  (code: string) => ({ code }),
);
