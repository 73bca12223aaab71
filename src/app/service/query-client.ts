import { QueryClient } from '@tanstack/react-query';

/** Holds the answers that screens ask for themselves; emptied at sign-out. */
export const queryClient = new QueryClient();
