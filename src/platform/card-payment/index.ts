import { serviceAddress } from '../service-link/address';
import { ownCardService } from './own';
import { stripeCardService } from './stripe';

export type { CardError } from './types';

/** A build without a stand-in never sends a card to a server of ours. */
export const cardService = serviceAddress ? ownCardService : stripeCardService;
