import type { View } from 'react-native';

import { announce } from '../announce';
import type { ScreenFrameProps } from './types';

/** A phone's own screen reader follows when the screen changes. */
export const ScreenFrame = ({ children }: ScreenFrameProps) => children;

/** It doesn't when something else comes onto the same screen. */
export const handOn = (_screen: View | null, name: string) => announce(name);
