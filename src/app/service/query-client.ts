import { QueryClient } from '@tanstack/react-query';

/** Offline a request fails, and the screen says so; by default it would wait without end. */
const neverPaused = { networkMode: 'always' } as const;

/** Holds the answers that screens ask for themselves; emptied at sign-out. */
export const queryClient = new QueryClient({
  defaultOptions: { queries: neverPaused, mutations: neverPaused },
});
