import type { ScreenFrameProps } from './types';

/** A phone's own screen reader follows when the screen changes. */
export const ScreenFrame = ({ children }: ScreenFrameProps) => children;
