/** The system's question whether the app may follow the member across other companies' apps. */
export interface Tracking {
  /** Shows it unless it is answered; null where the system has none. */
  ask(): Promise<boolean | null>;
  isAllowed(): Promise<boolean>;
}
