/** In a browser: another dialog lies over it. The later one stands in the document, the higher. */
export const isCovered = (dialog: Element) =>
  [...document.querySelectorAll('[aria-modal]')].some(
    (other) => dialog.compareDocumentPosition(other) & Node.DOCUMENT_POSITION_FOLLOWING,
  );
