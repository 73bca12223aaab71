/** A phone reads texts in its own language. */
export const setPageLanguage = (_language: string) => {};
