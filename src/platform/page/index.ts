/** A phone has no page: it reads texts in its own language, and there is nothing to ask or lock. */
export const setPageLanguage = (_language: string) => {};
export const getPageWidth = (): number | undefined => undefined;
export const getClosest = (_element: Element | null, _selector: string): Element | null => null;
export const scrollToTop = (_element: unknown) => {};
export const lockBody = (_isLocked: boolean) => {};
export const isChrome: boolean = false;
export const isSafari: boolean = false;
