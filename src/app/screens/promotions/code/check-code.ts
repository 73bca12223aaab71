import { isAxiosError } from 'axios';

import { isOn, type ApiResponse } from '@dmrdev/valtry';
import { VindaraClient } from '@dmrdev/valtry/vindara/client';

import type { AppliedCode } from '@/app/navigation/params';
import { readStoreCountry } from '@/app/screens/payment/store-country';

/** With `confirm` the code is used up. */
const sendCode = async (code: string, confirm?: unknown) =>
  VindaraClient.getInstance().checkPromoCode({
    code,
    store_country: await readStoreCountry(),
    ...(confirm ? { confirm } : {}),
  });

/** Uses a code up that has just been found good: without an answer, one refused now has counted. */
export const redeemCode = (code: string, confirm: unknown) =>
  sendCode(code, confirm).catch(async (failure) => {
    const hasCounted = !isRefused(failure) && (await sendCode(code).then(() => false, isRefused));
    if (!hasCounted) throw failure;
    return {} as ApiResponse;
  });

const isRefused = (failure: unknown) => isAxiosError(failure) && failure.response?.status === 400;

/** The offer that a code opens. Rejects when the code is refused. */
export async function checkCode(code: string): Promise<AppliedCode | undefined> {
  const { details, processPromo } = (await sendCode(code)) || {};
  return (
    details && {
      promoCode: details.promo_code,
      offerId: details.offer_id,
      heading: details.heading,
      subHeading: details.sub_heading,
      benefits: details.benefits,
      policy: details.policy,
      confirm: isOn(details.confirm) && details.confirm,
      requirePayment: isOn(details.require_payment),
      freeTrial: processPromo?.free_trial ?? null,
    }
  );
}

/** A dictionary key: nobody has said what is wrong with the code. */
export const TRY_AGAIN = 'error_try_again';

/** A sentence of the server, or that key. */
export const explainRefusal = (failure: unknown): string =>
  (isAxiosError(failure) && failure.response?.data?.message) || TRY_AGAIN;
