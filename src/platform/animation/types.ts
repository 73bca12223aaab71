export interface AnimationProps {
  /** A Lottie document, carried by the app. */
  document: object;
  width: number;
  height: number;
  onFinish?: () => void;
}
