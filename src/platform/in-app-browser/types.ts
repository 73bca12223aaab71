export interface InAppBrowser {
  isAvailable(): Promise<boolean>;
  /**
   * Shows a page above the app; false when it couldn't. An open page is replaced. On an iPhone it
   * ends once the page has gone.
   */
  open(url: string, options?: { toolbarColor?: string }): Promise<boolean>;
}
