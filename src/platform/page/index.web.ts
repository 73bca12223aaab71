/** How a browser reads the page aloud, breaks its words and writes its capitals. */
export const setPageLanguage = (language: string) => {
  document.documentElement.lang = language;
};

/** Of the whole window, not of the app's column in it. */
export const getPageWidth = (): number | undefined => window.innerWidth;

/** The element itself, or its nearest ancestor, that matches the selector. */
export const getClosest = (element: Element | null, selector: string) =>
  element?.closest(selector) ?? null;

/** Scrolls what lies around the element until it stands at the top. */
export const scrollToTop = (element: unknown) => (element as Element | null)?.scrollIntoView();

/** Marks the body for the style sheet of a page that must not scroll for a while. */
export const lockBody = (isLocked: boolean) =>
  void document.body.classList.toggle('unScrollable', isLocked);

// Other browsers borrow these names; the maker tells them apart.
const isBrowser = (name: string, maker: string) =>
  navigator.userAgent.includes(name) && navigator.vendor.includes(maker);

export const isChrome = isBrowser('Chrome', 'Google Inc');
export const isSafari = isBrowser('Safari', 'Apple Computer');
