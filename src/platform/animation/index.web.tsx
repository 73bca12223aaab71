import { lazy, Suspense, type ReactNode } from 'react';

import type { AnimationProps } from './types';

const nothing = { default: (_props: AnimationProps): ReactNode => null };
// The player is large: fetched with the first animation, which is left out if that fails.
const Player = lazy(() => import('./Player').catch(() => nothing));

/** Plays once, from the start. */
export const Animation = (props: AnimationProps) => (
  <Suspense>
    <Player {...props} />
  </Suspense>
);
