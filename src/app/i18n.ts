import { dictionaries, type Dictionary, type Language } from '@dmrdev/valtry/dictionaries';
import { renewOutdatedPage } from '@/platform/code';
import { getPreferredLocales } from '@/platform/locale';
import { setPageLanguage } from '@/platform/page';
import { storage } from '@/platform/storage';

import { isSelvane } from './constants/brand';

export const LANGUAGES = isSelvane ? (Object.keys(dictionaries) as Language[]) : ['fr' as const];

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
  /** Undefined for what is no key. Every language has every key: none has to fill in for another. */
  get: (key: string) => find(loaded.get(locale) ?? {}, key),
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
    await load(language)
      .catch(renewOutdatedPage)
      .catch(() => wait(RETRY_AFTER));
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
