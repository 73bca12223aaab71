/** Where two members stand with audio calls. */
export enum EStatusCall {
  none = 'none',
  pending = 'pending',
  accepted = 'accepted',
  rejected = 'rejected',
  deactivated = 'deactivated',
  reactivated = 'reactivated',
}

/** The notices about audio calls that a member can put away. */
export enum EHiddenNotice {
  STATUS_PENDING,
  STATUS_ACCEPTED,
  STATUS_REFUSED,
  STATUS_CANCEL,
  STATUS_DEACTIVATE,
  STATUS_REACTIVATE,
}

export enum ECallType {
  Voice = 'voice',
  Video = 'video',
}

export enum ECallEndType {
  /** Hung up while it was still connecting. */
  Cancel = 'cancel',
  Deny = 'deny',
  End = 'end',
  /** Closed for any other reason. */
  CloseTrack = 'close_track',
}
