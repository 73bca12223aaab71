import { dictionaries, type Dictionary, type Language } from '@dmrdev/valtry/dictionaries';
import { getPreferredLocales } from '@/platform/locale';
import { setPageLanguage } from '@/platform/page';
import { storage } from '@/platform/storage';

import { isSelvane } from './constants/brand';

export const LANGUAGES = isSelvane ? (Object.keys(dictionaries) as Language[]) : ['fr' as const];

/** A text that a language lacks comes from English, then from French. */
const getChain = (language: Language) =>
  isSelvane && language !== 'fr' ? [...new Set([language, 'en', 'fr'] as const)] : [language];

const RETRY_AFTER = 1_000;

const loaded = new Map<Language, Dictionary>();
const listeners = new Set<() => void>();
let locale: Language = 'fr';

async function load(language: Language) {
  if (loaded.has(language)) return;
  loaded.set(language, (await dictionaries[language]()).default);
}

const own = <T>(record: Record<string, T>, name: string) =>
  Object.hasOwn(record, name) ? record[name] : undefined;

function find(dictionary: Dictionary, key: string): string | undefined {
  const text = own(dictionary, key);
  // A group has no text of its own.
  if (text !== undefined) return typeof text === 'string' ? text : '';
  const [group, name] = key.split('.', 2);
  const texts = own(dictionary, group);
  return typeof texts === 'object' && name ? own(texts, name) : undefined;
}

export const i18n = {
  get locale() {
    return locale;
  },
  /** The text of a key, undefined where no language of the chain has one. */
  get(key: string): string | undefined {
    for (const language of getChain(locale)) {
      // Texts that fill in for missing ones are hardly ever needed: fetched when one is missed.
      load(language).catch(() => {});
      const text = find(loaded.get(language) ?? {}, key);
      if (text !== undefined) return text;
    }
    return undefined;
  },
  onChange(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};

/** The language itself where this brand speaks it, else the brand's own. */
export const toSpokenLanguage = (language = ''): Language =>
  LANGUAGES.find((one) => one === language) ?? (isSelvane ? 'en' : 'fr');

/** The interface language: the member's choice, else the device's. */
export async function valueLocal() {
  const chosen = await storage.getItem('language');
  return toSpokenLanguage(chosen || getPreferredLocales()[0]?.language);
}

let wanted: Language = locale;

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Without texts there is no app: a browser asks for them until they come. */
async function loadWanted(language: Language) {
  while (wanted === language && !loaded.has(language))
    await load(language).catch(() => wait(RETRY_AFTER));
}

/** Screens change over once the texts are there. */
export async function setLanguage(language: string) {
  const next = toSpokenLanguage(language);
  wanted = next;
  await loadWanted(next);
  // Another choice may have been made meanwhile.
  if (wanted !== next) return;
  locale = next;
  setPageLanguage(next);
  listeners.forEach((listener) => listener());
}

export const checkLocale = async () => setLanguage(await valueLocal());
