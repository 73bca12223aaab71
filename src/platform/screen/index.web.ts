import { useSyncExternalStore } from 'react';

import type { Measure, ScreenSize } from './types';

export type { Frame, ScreenSize } from './types';

const readSize = (): ScreenSize => ({
  // In a wide window the page is a column in its middle.
  width: document.body.clientWidth,
  height: window.innerHeight,
  pixelRatio: window.devicePixelRatio,
  fontScale: 1,
});

let size = readSize();

export const getScreenSize = () => size;

function subscribe(onChange: () => void) {
  window.addEventListener('resize', onChange);
  return () => window.removeEventListener('resize', onChange);
}

window.addEventListener('resize', () => (size = readSize()));

export const useScreenSize = () => useSyncExternalStore(subscribe, getScreenSize);

export const measureOnScreen: Measure = (view) =>
  new Promise((resolve) =>
    view.measureInWindow((x, y, width, height) =>
      resolve({ x: x - document.body.getBoundingClientRect().left, y, width, height }),
    ),
  );
