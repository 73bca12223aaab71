/** When a `Modal` that was closed has really gone. */
export interface WindowEnd {
  /** It fades first, and `onDismiss` tells the end of that. */
  isTold: boolean;
  /** Of one that was removed together with its owner nobody tells: so many ms, at most. */
  afterUnmount: number;
}
