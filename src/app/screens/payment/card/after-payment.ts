import { StackActions } from '@react-navigation/native';
import type { Store } from 'redux';

import {
  clearDataForSendEventAnalytic,
  displaySuccess,
  getMyProfile,
  renewToken,
  report,
  selectIsInCall,
  selectIsMan,
  writeAmount,
  type ApplicationState,
} from '@dmrdev/valtry';

import { withColon } from '@/app/helpers/labels';
import { delay } from '@/app/helpers/values';
import { getDico } from '@/app/hooks/use-dictionary';
import { NavigationService } from '@/app/navigation/navigation-service';
import type { CardPaymentParams } from '@/app/navigation/params';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import { whenState } from '@/app/service/when-state';
import { storage } from '@/platform/storage';

import { onSendEventTrackingPaymentAmount } from '../payment-amount';
import { isPass, type Order, type PaymentInfo } from './order';

type AppStore = Store<ApplicationState>;

const CONFIRM_AFTER = 3000;
/** A renewal that hasn't begun by then never will. */
const RENEWAL_BEGINS_WITHIN = 1000;

/** Ends however the renewal goes: what was paid for is on the server. */
export async function renewSession(store: AppStore) {
  // One that fails is made up for at the next chance.
  await storage.removeItem('LAST_RENEW_TOKEN');
  store.dispatch(renewToken());
  await whenState(store, (state) => state.renewToken.isFetching, RENEWAL_BEGINS_WITHIN);
  await whenState(store, (state) => !state.renewToken.isFetching);
}

export async function reloadProfile(store: AppStore) {
  const uuid = store.getState().monprofil.monprofil.uuid || Number(await storage.getItem('uuid'));
  if (uuid) store.dispatch(getMyProfile(uuid));
}

function countPayment({ info: { id, price, currency }, store }: Order) {
  const isMan = selectIsMan(store.getState());
  void LogService.sendLogPaymentSucessEvent();
  void LogService.sendSubscriptionEventAdjust({ price, currency, sku: id, credit: true }, isMan);
  onSendEventTrackingPaymentAmount().catch(report('counting a payment'));
}

/** What was paid a while ago may be something else than what the member does now. */
const wordLate = ({ localizedPrice }: Order['info']) =>
  `${withColon(getDico('payment_success'))} ${writeAmount(localizedPrice)}`;

/** Also one that a call has covered. Another one, opened meanwhile, is for something else. */
export function closeFormOf({ id, type }: PaymentInfo) {
  const root = NavigationService.getCurrentNavigator()?.getRootState();
  // At the end of the sign-up there are no members' screens yet.
  const screens = root?.routes.find(
    ({ name }) => name === 'Main' || name === 'RegisterInfo',
  )?.state;
  const form = screens?.routes.findLast(({ params }) => {
    const { paymentInfo } = (params ?? {}) as Partial<CardPaymentParams>;
    return paymentInfo?.id === id && paymentInfo.type === type;
  });
  if (form)
    NavigationService.nestedNavigate({
      ...StackActions.pop(),
      source: form.key,
      target: screens?.key,
    });
}

/** Goes on when the card screen has been left meanwhile: who has paid is told so. */
export async function finishPayment(order: Order, isLate = false) {
  const { info, store } = order;
  const member = store.getState().sharedInfo.uuid;
  if (info.price === 0 || !isPass(info))
    store.dispatch(displaySuccess(isLate && info.price ? wordLate(info) : 'payment_success'));
  if (info.price !== 0) countPayment(order);
  await renewSession(store);
  if (!isPass(info)) {
    await reloadProfile(store);
    return closeFormOf(info);
  }

  if (!isLate) await delay(CONFIRM_AFTER);
  // The confirmation ends in a restart, which would cut a call.
  await whenState(store, (state) => !selectIsInCall(state));
  const { sharedInfo, saveDataForSendEventAnalytic } = store.getState();
  if (sharedInfo.uuid !== member) return;
  if (saveDataForSendEventAnalytic.data?.fromSortInvitationOption) {
    void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.PAY_INVITATION_SORTING);
    store.dispatch(clearDataForSendEventAnalytic());
  }
  NavigationService.navigate('CongratulationPayment');
}
