/** How a browser reads the page aloud, breaks its words and writes its capitals. */
export const setPageLanguage = (language: string) => {
  document.documentElement.lang = language;
};
