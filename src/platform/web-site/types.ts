export interface WebSiteProps {
  uri: string;
  /** For screen readers. */
  title: string;
}
