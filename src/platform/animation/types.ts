export interface AnimationProps {
  /** A Lottie document, carried by the app. */
  document: object;
  width: number;
  height: number;
  /** Otherwise it plays once. */
  loop?: boolean;
  onFinish?: () => void;
}
