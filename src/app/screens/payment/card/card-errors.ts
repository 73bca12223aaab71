import type { CardError } from '@/platform/card-payment';

const OWN_WORDS: Partial<Record<string, string>> = {
  insufficient_funds: 'stripe_insufficient_funds',
  stripe_balance_insufficient: 'stripe_balance_insufficient',
};

/** A refusal that the bank or the server names by its code. */
export const explainDecline = (code = '') => OWN_WORDS[code] ?? code;

/** For the member: a dictionary key, or the card service's own sentence. */
export function explainCardError({ type, declineCode = '', localizedMessage }: CardError) {
  const isCard = type === 'card_error';
  const sentence = isCard ? localizedMessage || 'your_card_information_not_match' : type;
  return OWN_WORDS[declineCode] ?? (sentence || localizedMessage || 'payment_failed');
}

/** For the server. Never empty: only a report with a text cancels the payment. */
export const reportCardError = ({ code, declineCode, type, localizedMessage }: CardError) =>
  [code || declineCode, localizedMessage || type].filter(Boolean).join(' - ') || 'Failed';

export const isCancelled = ({ code }: CardError) => code?.toLowerCase() === 'canceled';
