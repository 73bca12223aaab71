import type { PageBack } from './types';

/** A phone has a back key, but no such button. */
export const pageBack: PageBack = { listen() {} };
