import { lazy, Suspense, type ComponentType } from 'react';

import type { AnimationProps } from './types';

// The player is large: fetched with the first animation, which is left out if that fails.
const Player = lazy<ComponentType<AnimationProps>>(() =>
  import('./Player').catch(() => ({ default: () => null })),
);

/** Plays once, from the start. */
export const Animation = (props: AnimationProps) => (
  <Suspense>
    <Player {...props} />
  </Suspense>
);
