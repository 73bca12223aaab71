/** One language: a text a key; two keys hold a group of texts, looked up as "group.name". */
export type Dictionary = Record<string, string | Record<string, string>>;

type Module = { default: Dictionary };

/**
 * The languages that the app speaks. Each is read when it is first asked for; a browser
 * fetches it then.
 */
export const dictionaries = {
  bg: () => import('./texts/bg.json') as Promise<Module>,
  da: () => import('./texts/da.json') as Promise<Module>,
  de: () => import('./texts/de.json') as Promise<Module>,
  el: () => import('./texts/el.json') as Promise<Module>,
  en: () => import('./texts/en.json') as Promise<Module>,
  es: () => import('./texts/es.json') as Promise<Module>,
  fi: () => import('./texts/fi.json') as Promise<Module>,
  fr: () => import('./texts/fr.json') as Promise<Module>,
  it: () => import('./texts/it.json') as Promise<Module>,
  nl: () => import('./texts/nl.json') as Promise<Module>,
  sv: () => import('./texts/sv.json') as Promise<Module>,
  tr: () => import('./texts/tr.json') as Promise<Module>,
};

export type Language = keyof typeof dictionaries;
