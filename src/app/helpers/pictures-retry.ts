import { createSignal } from '@/platform/signal';

/** Tells pictures that failed to load that it is worth trying again. */
export const picturesRetry = createSignal();
