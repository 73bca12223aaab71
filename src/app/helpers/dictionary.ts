import { getAppname } from '../constants/brand';
import { i18n } from '../i18n';

import { leftToRight } from './text';

export type Values = Record<string, unknown>;
export type Translate = (key: string, values?: Values) => string;

export function getStringVariables(text: string, values?: Values, translate?: Translate) {
  if (!text) return '';
  if (translate && values) return translate(text, values);
  return Object.entries(values ?? {}).reduce((result, [name, value]) => {
    const place = `{{${name}}}`;
    const written = leftToRight(String(value ?? ''));
    // The full stop of "kr." ends the sentence, too.
    const sentence = written.endsWith('.') ? result.replaceAll(`${place}.`, place) : result;
    return sentence.replaceAll(place, () => written);
  }, text);
}

/** Also takes texts of the server and messages: what is no dictionary key comes back as it is. */
export function displayXmppMessage(key: string, values?: Values) {
  const text = i18n.get(key);
  if (text === undefined) return getStringVariables(key, values);
  return getStringVariables(text, { app_name: getAppname(), ...values });
}

export const getDicoByVariables = (key: string, values: Values | undefined, translate: Translate) =>
  translate(`dico.${key}`, values) || key;

export const getDicoByEntity = (
  key: string,
  entity: number | string | undefined,
  translate: Translate,
) => translate(`${key}_entity_${Number(entity) === 2 ? 'woman' : 'man'}`) || key;

const DAYS = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'];

/** From 1 for Monday to 7 for Sunday. */
export const getDayOfWeek = (day: number) => {
  const key = DAYS[day - 1];
  return key ? displayXmppMessage(key) : '';
};

// No screen uses this at the moment.

export function dataStringFromGetDico(key: string, translate: Translate, values?: Values) {
  const text: unknown = values ? getDicoByVariables(key, values, translate) : translate(key);
  return typeof text === 'string' ? text : '';
}
