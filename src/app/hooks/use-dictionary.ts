import { useSyncExternalStore } from 'react';

import { displayXmppMessage, type Values } from '../helpers/dictionary';
import { i18n } from '../i18n';

/** The text of a dictionary key; a text that is no key comes back as it is. */
export const getDico = (key?: string | null, values?: Values) =>
  key ? displayXmppMessage(key.replace('dico.', ''), values) : '';

export type GetDico = typeof getDico;

const lookups = new Map<string, GetDico>();

const subscribe = (onChange: () => void) => i18n.onChange(onChange);

/** One function for each language, so that another choice redraws every text. */
function getLookup() {
  let lookup = lookups.get(i18n.locale);
  if (!lookup) lookups.set(i18n.locale, (lookup = (key, values) => getDico(key, values)));
  return lookup;
}

/** The language that the screens speak now. */
export const useLocale = () => useSyncExternalStore(subscribe, () => i18n.locale);

export const useDictionary = () => ({ getDico: useSyncExternalStore(subscribe, getLookup) });
