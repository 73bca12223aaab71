import { lazy, Suspense, type ComponentType } from 'react';

import { loadSharedCode } from '../code';
import type { AnimationProps } from './types';

const loadPlayer = () => loadSharedCode().then(() => import('./Player'));

// The player is large: fetched with the first animation, which is left out if that fails.
const Player = lazy<ComponentType<AnimationProps>>(() =>
  loadPlayer().catch(() => ({ default: () => null })),
);

/** Has the player at hand for an animation that is likely to come. */
export const fetchPlayer = () =>
  void loadPlayer()
    .then(({ fetchEngine }) => fetchEngine())
    .catch(() => {});

/** Plays from the start. */
export const Animation = (props: AnimationProps) => (
  <Suspense>
    <Player {...props} />
  </Suspense>
);
