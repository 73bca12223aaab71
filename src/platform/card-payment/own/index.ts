import type { CardService } from '../types';
import { CardForm } from './CardForm';
import { confirm, hasSucceeded, init } from './client';

/** Pays with test cards, at the card service of the local server. */
export const ownCardService: CardService = {
  init,
  CardForm,
  confirm,
  hasSucceeded,
};
