export interface WebPageProps {
  /** A document of our own: it runs with the rights of its origin. */
  html: string;
  /** On a phone; in a browser the page has the app's own. */
  origin: string;
  /** For screen readers. */
  title: string;
  /** Gets each text that the page hands to `SEND_TO_APP`. */
  onMessage: (text: string) => void;
  /** The page wants to be loaded anew, which only its owner can do. */
  onReload: () => void;
}
