/*
 * Builds the function that takes an offer to the card payment. Both ways, straight on or through
 * the confirmation dialog, end in the same `continuePay`, which hands the start of the payment to
 * the check from `MainContext` as a callback.
 */
import { use } from 'react';

import type { PricedOffer } from '@dmrdev/valtry';

import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { MainContext } from '@/app/modals/main/MainContext';
import { startCardPayment } from '@/app/screens/payment/start-card-payment';
import { showDialog } from '@/platform/dialogs';

/** Leads to the card. Who has had the discount before is first told that it won't apply. */
export function useTakePromotion(onTaken?: () => void) {
  const { getDico } = useDictionary();
  const { onPressCheckPayFunction } = use(MainContext);
  return (offer: PricedOffer, isUsed: boolean) => {
    // `onTaken` runs inside the callback, just before the payment starts, so it stays silent if
    // the check never calls back.
    const continuePay = () =>
      onPressCheckPayFunction(offer.id, () => {
        onTaken?.();
        startCardPayment(offer, { isPromoEmptyInfor: true });
      });
    if (!isUsed) return continuePay();
    void showDialog(capitalize(getDico('to_confirm')), getDico('already_benefited_offer_confirm'), [
      { text: getDico('cancel'), style: 'cancel' },
      { text: getDico('validate_pay'), onPress: continuePay },
    ]);
  };
}
