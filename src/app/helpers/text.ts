import { i18n } from '../i18n';

/** In Turkish the capital of "i" is "İ". Greek's own rule is for whole words: it drops the accent. */
export const capitalize = (text?: string | null, language: string = i18n.locale) =>
  text ? text.charAt(0).toLocaleUpperCase(language === 'el' ? 'en' : language) + text.slice(1) : '';

/** Lower case without accents and with one kind of i, for every comparison that overlooks both. */
export const normalize = (text?: string | null) =>
  (text ?? '')
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replaceAll('ı', 'i');

/** How many signs a reader sees. A text may come with its accents apart, which then count too. */
export const countSigns = (text: string) => text.normalize('NFC').length;

export const truncate = (text: string, length: number) => text.slice(0, length);

const RIGHT_TO_LEFT = /[\u0590-\u08ff]/;
const MARK = '\u200e';

/** An Arabic name turns the whole sentence around that it begins, unless marks stand about it. */
export const leftToRight = (text: string) => (RIGHT_TO_LEFT.test(text) ? MARK + text + MARK : text);

/** At most so many signs, the last three of a cut text being dots. An emoji isn't cut in two. */
export function shorten(text: string, length: number) {
  const signs = Array.from(text);
  return signs.length > length ? `${signs.slice(0, length - 3).join('')}...` : text;
}

export { br2nl } from '@dmrdev/valtry/helpers/text';

/** The pieces between the anchor tags; those at odd places are the link texts. */
export const splitStringWithLinks = (text?: string) => (text ? text.split(/<a.*?>|<\/a>/) : []);

/** The pieces between the bold tags; those at odd places are bold. */
export const splitTitleBold = (text?: string) => (text ? text.split(/<\/?b>/) : []);

/** Inserts the language as the first part of the path. */
export function insertLanguageInUrl(link: string, language = 'en') {
  const [address, query] = link.split('?');
  const pathAt = address.indexOf('/', 'https://'.length);
  const host = pathAt < 0 ? address : address.slice(0, pathAt);
  const path = pathAt < 0 ? '' : address.slice(pathAt + 1);
  return `${host}/${language}${path && `/${path}`}${query ? `?${query}` : ''}`;
}

// No screen uses these at the moment.

export const replaceSpace = (text: string, replacement: string) =>
  text.replaceAll(' ', replacement);

/** Stars the local part from behind the last visible position. */
export function hideEmail(email?: string, lastVisible = 2) {
  if (!email) return '';
  const at = email.indexOf('@');
  return email.replace(/[^]/g, (sign, i) => (i > lastVisible && i < at ? '*' : sign));
}
