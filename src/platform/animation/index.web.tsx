import { lazy, Suspense, type ComponentType } from 'react';

import { loadSharedCode } from '../code';
import type { AnimationProps } from './types';

// The player is large: fetched with the first animation, which is left out if that fails.
const Player = lazy<ComponentType<AnimationProps>>(() =>
  loadSharedCode()
    .then(() => import('./Player'))
    .catch(() => ({ default: () => null })),
);

/** Plays from the start. */
export const Animation = (props: AnimationProps) => (
  <Suspense>
    <Player {...props} />
  </Suspense>
);
