/** The Back and Forward buttons of a browser. */
export interface PageBack {
  /**
   * A handler that returns true keeps the page, and the history as it was. To be called once, before
   * the navigators listen: they change the screen.
   */
  listen(handler: () => boolean): void;
}
