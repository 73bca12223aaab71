import type { View } from 'react-native';

export interface ScreenSize {
  width: number;
  height: number;
  pixelRatio: number;
  /** The member's own text size; 1 is the system's default. */
  fontScale: number;
}

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Where a drawn view lies on the app's screen. */
export type Measure = (view: View) => Promise<Frame>;
