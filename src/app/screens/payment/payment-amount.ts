import { storage } from '@/platform/storage';

import { LogService } from '@/app/service/log-service';

const KEY = 'paymentAmount';

/** Keeps the amount of the offer that was chosen last, for the analytics of its payment. */
export const keepPaymentAmount = (amount?: number) =>
  amount ? void storage.setItem(KEY, String(amount)) : undefined;

export async function onSendEventTrackingPaymentAmount() {
  const amount = await storage.getItem(KEY);
  if (!amount) return;
  await LogService.sendLogConfirmPayment(Number(amount));
  await storage.removeItem(KEY);
}
