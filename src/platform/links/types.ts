export interface Links {
  /** The address that started the app, or null. */
  getLaunchLink(): Promise<string | null>;
  /** In a browser the launch link is the page on display: opening it would start the app again. */
  isLaunchLinkShown: boolean;
  /** Addresses that arrive while the app runs. Returns the function that ends the subscription. */
  onLink(listener: (url: string) => void): () => void;
  /** Hands an outside address to the system; false when nothing opened. */
  open(url: string): Promise<boolean>;
  /** Takes the launch link, which can carry a sign-in secret, out of the address bar. */
  removeFromAddress(): void;
  /** The system's page with this app's permissions; false where there is none. */
  openSettings(): Promise<boolean>;
}
