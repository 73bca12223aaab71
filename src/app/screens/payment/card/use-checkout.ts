import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';

import {
  displaySuccess,
  resetPaymentIntent,
  resetPaymentIntentProduction,
  useReduxStoreEventListener,
  type ApplicationState,
} from '@dmrdev/valtry';
import { noteStart } from '@dmrdev/valtry/core/under-way';

import { useUnmountEffect } from '@/app/hooks/use-unmount-effect';

import { closeFormOf, finishPayment, reloadProfile, renewSession } from './after-payment';
import { Checkout, NO_ERROR, type Outcome } from './checkout';
import { followPayment, inTurn } from './open-payment';
import { orderOf, selectIntent, type Order, type PaymentInfo } from './order';

/** The payment behind the card screen, from its opening to its end. */
export function useCheckout(info: PaymentInfo, country: string) {
  const store = useStore<ApplicationState>();
  const navigation = useNavigation();
  const intent = useSelector((state: ApplicationState) => selectIntent(state, info));
  const [checkout] = useState(() => new Checkout());
  const [error, setError] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  // Two presses can come before the button is drawn as busy.
  const isPressed = useRef(false);

  const close = () => closeFormOf(info);

  function leave(word: string) {
    store.dispatch(displaySuccess(word));
    close();
  }

  useEffect(() => void followPayment(store), [store]);
  useEffect(() => void checkout.prepare(orderOf(store, info)), [checkout, info, intent, store]);
  useReduxStoreEventListener('createPaymentIntentFail', close);

  useUnmountEffect(() => {
    checkout.close();
    store.dispatch(resetPaymentIntent());
    store.dispatch(resetPaymentIntentProduction());
    void followPayment(store);
  });

  async function tryToPay(order: Order): Promise<Exclude<Outcome, 'late'>> {
    const outcome = await inTurn(async () =>
      // Closed by what was paid before: the same product, or a pass. Nothing is left to pay for here.
      navigation.isFocused() ? checkout.pay(order, country) : NO_ERROR,
    );
    if (outcome !== 'late') return outcome;
    await followPayment(store);
    return tryToPay(order);
  }

  async function pay() {
    if (isPressed.current) return;
    isPressed.current = true;
    setIsBusy(true);
    setError('');
    const order = orderOf(store, info);
    const outcome = await tryToPay(order);
    if (outcome === 'paid') return finishPayment(order);
    if (outcome === 'checking') return leave('your_payment_in_validating_please_wait_in_mins');
    if (outcome === 'held') {
      leave('active_abon_already_exist');
      return renewSession(store).then(() => reloadProfile(store));
    }
    isPressed.current = false;
    setIsBusy(false);
    setError(outcome.error);
  }

  return {
    // It goes on when the card screen has been left.
    pay: () => pay().finally(noteStart()),
    setError,
    error: error || intent.error,
    isBusy: isBusy || intent.isFetching,
    isWaitingForIntent: intent.isFetching && !intent.data,
  };
}
