import type { CardService } from '../types';
import { CardForm } from './CardForm';
import { confirm, init } from './client';

/** Pays with test cards, at the card service of the local server. */
export const ownCardService: CardService = {
  init,
  CardForm,
  confirmPayment: (secret, country) => confirm('payment_intents', secret, country),
  confirmSetup: (secret, country) => confirm('setup_intents', secret, country),
};
