import { Dimensions, useWindowDimensions, type ScaledSize } from 'react-native';

import type { Measure, ScreenSize } from './types';

export type { Frame, ScreenSize } from './types';

const toSize = ({ width, height, scale, fontScale }: ScaledSize): ScreenSize => ({
  width,
  height,
  pixelRatio: scale,
  fontScale,
});

export const getScreenSize = () => toSize(Dimensions.get('window'));

export const useScreenSize = () => toSize(useWindowDimensions());

export const measureOnScreen: Measure = (view) =>
  new Promise((resolve) =>
    view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height })),
  );
