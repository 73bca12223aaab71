/*
 * Reads the looked-up promotion from the store, prices it and hands it to one of two views with
 * the same callbacks. An offer with `discountOneMonth` gets the one-month view; the rest, a
 * missing item included, goes to the card view, which can show waiting and failure.
 */
import { useDispatch, useSelector } from 'react-redux';

import { priceOffer, resetPaymentIntent, type ApplicationState } from '@dmrdev/valtry';

import { useUnmountEffect } from '@/app/hooks/use-unmount-effect';
import type { ScreenProps } from '@/app/navigation/routes';

import { PromoSubscriptionOffer } from './PromoSubscriptionOffer';
import { PromoSubscriptionOneMonth } from './PromoSubscriptionOneMonth';
import { useTakePromotion } from './use-take-promotion';

/** The promotion that a link has looked up. */
export function PromoSubscription({ navigation }: ScreenProps<'PromoSubscription'>) {
  const dispatch = useDispatch();
  const { data, error, isFetching, promoUsed, promoBenefits } = useSelector(
    (state: ApplicationState) => state.promotion,
  );
  const take = useTakePromotion();
  useUnmountEffect(() => dispatch(resetPaymentIntent()));

  // An error outweighs data still in the store, so a failed lookup shows no offer.
  const item = data && !error ? priceOffer(data) : undefined;
  const view = {
    fetching: isFetching,
    onClose: () => navigation.goBack(),
    onClickPay: () => item && take(item, Boolean(promoUsed)),
  };
  return item?.discountOneMonth ? (
    <PromoSubscriptionOneMonth {...view} benefits={promoBenefits} item={item} />
  ) : (
    <PromoSubscriptionOffer {...view} item={item} />
  );
}
