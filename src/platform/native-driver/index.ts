/** A phone runs `Animated` beside the app's own thread. */
export const hasNativeDriver = true;
