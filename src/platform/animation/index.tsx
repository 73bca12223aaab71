import LottieView from 'lottie-react-native';

import type { AnimationProps } from './types';

/** Plays from the start. */
export const Animation = ({ document, width, height, loop = false, onFinish }: AnimationProps) => (
  <LottieView
    autoPlay
    loop={loop}
    source={document as React.ComponentProps<typeof LottieView>['source']}
    style={{ width, height }}
    onAnimationFinish={(isCancelled) => !isCancelled && onFinish?.()}
  />
);

/** A phone's player comes with the app. */
export const fetchPlayer = () => {};
