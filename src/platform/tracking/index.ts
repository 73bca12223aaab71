import type { Tracking } from './types';

/** Only iOS has such a question. */
export const tracking: Tracking = { ask: async () => null, isAllowed: async () => true };
