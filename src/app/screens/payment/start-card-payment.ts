import type { PricedOffer, PricedProduct } from '@dmrdev/valtry';

import { NavigationService } from '@/app/navigation/navigation-service';
import type { CardPaymentParams } from '@/app/navigation/params';

import { keepPaymentAmount } from './payment-amount';

type Presentation = Pick<CardPaymentParams, 'promoInfo' | 'isPromoEmptyInfor'>;

/** The one way to the card screen. False for an offer whose price isn't known. */
export function startCardPayment(item: PricedOffer | PricedProduct, presentation?: Presentation) {
  const { id, price, currency = 'EUR', localizedPrice = '' } = item;
  if (price === undefined) return false;
  keepPaymentAmount(price);
  const cost = { id, price, currency, localizedPrice };
  if ('count' in item) {
    NavigationService.navigate('CardPayment', {
      paymentInfo: { ...cost, type: 'product' },
      isPromoEmptyInfor: true,
      ...presentation,
    });
  } else {
    const { periodNumber, periodicity, discountPercent } = item;
    NavigationService.navigate('CardPayment', {
      paymentInfo: { ...cost, type: 'subs', periodNumber, periodicity },
      offerDiscountPercent: discountPercent,
      ...presentation,
    });
  }
  return true;
}
