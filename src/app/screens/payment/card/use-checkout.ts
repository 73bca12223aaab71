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

import { finishPayment, reloadProfile, renewSession } from './after-payment';
import { Checkout } from './checkout';
import { orderOf, selectIntent, type PaymentInfo } from './order';

/** The payment behind the card screen, from its opening to its end. */
export function useCheckout(info: PaymentInfo, country: string) {
  const store = useStore<ApplicationState>();
  const navigation = useNavigation();
  const intent = useSelector((state: ApplicationState) => selectIntent(state, info));
  const [checkout] = useState(() => new Checkout(Boolean(store.getState().sharedInfo.premium)));
  const [error, setError] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  // Two presses can come before the button is drawn as busy.
  const isPressed = useRef(false);

  function close() {
    if (navigation.isFocused()) navigation.goBack();
  }

  const learnRights = () => renewSession(store).then(() => reloadProfile(store));

  useEffect(() => void checkout.prepare(orderOf(store, info)), [checkout, info, intent, store]);
  useReduxStoreEventListener('createPaymentIntentFail', close);

  useUnmountEffect(() => {
    checkout.close();
    store.dispatch(resetPaymentIntent());
    store.dispatch(resetPaymentIntentProduction());
    // If it was paid after all, the app shouldn't offer it again.
    if (checkout.isInDoubt && !isPressed.current) void learnRights();
  });

  async function pay() {
    if (isPressed.current) return;
    isPressed.current = true;
    setIsBusy(true);
    setError('');
    const order = orderOf(store, info);
    const outcome = await checkout.pay(order, country);
    if (outcome === 'paid') return finishPayment(order, close);
    if (outcome === 'held') {
      store.dispatch(displaySuccess('active_abon_already_exist'));
      close();
      return reloadProfile(store);
    }
    if (outcome === 'checking') {
      store.dispatch(displaySuccess('your_payment_in_validating_please_wait_in_mins'));
      close();
      return learnRights();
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
