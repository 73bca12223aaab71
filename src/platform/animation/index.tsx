import LottieView from 'lottie-react-native';

import type { AnimationProps } from './types';

/** Plays once, from the start. */
export const Animation = ({ document, width, height, onFinish }: AnimationProps) => (
  <LottieView
    autoPlay
    loop={false}
    source={document as React.ComponentProps<typeof LottieView>['source']}
    style={{ width, height }}
    onAnimationFinish={(isCancelled) => !isCancelled && onFinish?.()}
  />
);
