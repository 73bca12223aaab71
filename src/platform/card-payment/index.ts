import { serviceAddress } from '../service-link/address';
import { ownCardService } from './own';
import { stripeCardService } from './stripe';

export type { CardError } from './types';

/** Only a trial speaks plain HTTP. A shipped app never sends a card to a server of ours. */
const isTrial = serviceAddress?.startsWith('http:');

export const cardService = isTrial ? ownCardService : stripeCardService;
