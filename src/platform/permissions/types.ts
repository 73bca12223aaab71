export type Permission = 'location' | 'camera' | 'microphone' | 'notifications';

/** "denied" may still be asked for; "blocked" only the member can change, in the system's settings. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

export interface Permissions {
  /** Asks nothing of the member. */
  check(permission: Permission): Promise<PermissionStatus>;
  /** Shows the system's question when it may still be asked. */
  request(permission: Permission): Promise<PermissionStatus>;
  /** Whether the member can go on without an answer, and `request` with them waits for ever. */
  canStayOpen: boolean;
}
