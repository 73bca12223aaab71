import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';

import { isOn, toNumber, type PricedOffer } from '@dmrdev/valtry';

import { keepPaymentAmount } from '@/app/screens/payment/payment-amount';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';

import type { OfferChoice } from '../cards/OfferList';
import { selectOfferList } from '../selectors';

export const default6Month = 6;

const findDefaultOffer = (offers: PricedOffer[]) =>
  offers.find(({ popular }) => isOn(popular)) ??
  offers.find(({ periodNumber }) => periodNumber === default6Month);

const CLICKS_BY_MONTHS: Partial<Record<number, string>> = {
  0.25: ANALYTIC_EVENTS.CLICK_1_WEEK,
  1: ANALYTIC_EVENTS.CLICK_1_MONTH,
  3: ANALYTIC_EVENTS.CLICK_3_MONTH,
  6: ANALYTIC_EVENTS.CLICK_6_MONTH,
};

function reportChoice(offer?: PricedOffer) {
  keepPaymentAmount(offer?.price);
  const click = offer && CLICKS_BY_MONTHS[toNumber(offer.month)];
  if (click) void LogService.sendLogAnalyticEvent(click);
}

/** Each list of other offers begins with its default one, which counts as pressed. */
export function useOfferChoice(): OfferChoice {
  const offers = useSelector(selectOfferList);
  const list = JSON.stringify(offers);
  const [choice, setChoice] = useState<{ list: string; id?: string }>({ list });
  if (choice.list !== list) setChoice({ list });

  const reportDefault = useEffectEvent(() => reportChoice(findDefaultOffer(offers)));
  useEffect(() => reportDefault(), [list]);

  return {
    offers,
    offerSelected: offers.find(({ id }) => id === choice.id) ?? findDefaultOffer(offers),
    handleSelectOffer(offer) {
      setChoice({ list, id: offer.id });
      reportChoice(offer);
    },
  };
}
