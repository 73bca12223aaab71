/*
 * Writes the legal notice in three languages from one layout. The layout fixes the three sections
 * and the order of their lines, the label sets supply the wording, and the facts supply names and
 * numbers. Since the facts are stored in French notation, the English labels convert amounts while
 * the other two insert them unchanged. All editions are computed once, when the module loads.
 */
import type { Editions } from '../format';
import { SELVANE, VINDARA, type Facts } from './facts';
import { section, titled } from './writing';

/** The facts are written the French way. */
const inEnglish = (amount: string) => `€${amount.replace(',', '.').replace(/\s/, ',')}`;

/**
 * Left without an annotation because the type of the other languages is taken from it. `headings`
 * is read by position, 0 to 2, and is typed as a plain list of strings, so the compiler would not
 * notice a missing heading.
 */
const english = {
  headings: ['Publisher of the website', 'Director of the publication', 'Host of the website'],
  publisher: (name: string) => `${name} Ltd`,
  // Separate from `publisher` because English leaves the host's name bare, where the other two
  // languages add a legal form.
  hoster: (name: string) => name,
  // `inEnglish` turns `10 000` into `€10,000` and `0,00` into `€0.00`. It must change the decimal
  // comma first: in the other order, the new thousands comma would become a point and give
  // `€10.000`. Each replacement happens once, which suits amounts below a million.
  capital: (euros: string) =>
    `Simplified joint-stock company with a capital of ${inEnglish(euros)}`,
  // `entry` already joins the register's town and the number, so the label adds only the words
  // around them.
  registry: (entry: string, code: string) => `Trade register of ${entry}, activity code ${code}`,
  vat: 'EU VAT number:',
  representedBy: 'Represented by',
  // The zero is added here because the facts omit it: `1 99 00 00 00` is printed as `01 99 00 00
  // 00`.
  phone: (number: string, price: string) =>
    `Telephone: 0${number} (${inEnglish(price)} a minute), Monday to Friday, 9:00 to 18:00`,
  // One price fills both places, the charge for the call and the charge for each minute. Two
  // different prices would need another parameter here, in both translations and in `write`.
  hostPhone: (number: string, price: string) =>
    `Telephone: 0${number} (${inEnglish(price)} a call and ${inEnglish(price)} a minute)`,
  email: 'E-mail:',
  fax: 'Fax:',
  courtesy: 'Ms',
  country: 'France',
};

/**
 * A label added to the English set is at once required of the other two, and the compiler reports
 * the language that lacks it. The texts are typed as plain strings, so their wording is free.
 */
type Labels = typeof english;

/**
 * Its functions need no parameter types, as `Labels` provides them.
 */
const spanish: Labels = {
  headings: ['Editor del sitio web', 'Dirección de la publicación', 'Alojamiento del sitio web'],
  publisher: (name) => `${name} SAS`,
  hoster: (name) => `${name} SAS`,
  // The amount stays as stored, since Spanish also takes a space between thousands here, and the
  // sign follows it: `10 000 €`.
  capital: (euros) => `Sociedad por acciones simplificada con un capital de ${euros} €`,
  registry: (entry, code) => `Registro mercantil de ${entry}, código de actividad ${code}`,
  vat: 'NIF intracomunitario:',
  representedBy: 'Representada por',
  // The country's code takes the place of the leading zero, giving `+33 1 99 00 00 00`. This works
  // because the stored number has neither.
  phone: (number, price) =>
    `Teléfono: +33 ${number} (${price} € por minuto), de lunes a viernes, de 9:00 a 18:00`,
  hostPhone: (number, price) =>
    `Teléfono: 0${number} (${price} € por llamada y ${price} € por minuto)`,
  email: 'Correo electrónico:',
  fax: 'Fax:',
  courtesy: 'Sra.',
  country: 'Francia',
};

/**
 * Labels that precede a value carry their own punctuation, here with the French space before the
 * colon. `write` adds just the one space after it.
 */
const french: Labels = {
  headings: ['Éditeur du site', 'Direction de la publication', 'Hébergeur du site'],
  publisher: (name) => `${name} SAS`,
  hoster: (name) => `${name} SAS`,
  capital: (euros) => `Société par actions simplifiée au capital de ${euros} €`,
  registry: (entry, code) => `RCS ${entry}, code APE ${code}`,
  vat: 'TVA intracommunautaire :',
  representedBy: 'Représentée par',
  phone: (number, price) =>
    `Téléphone : 0${number} (${price} € la minute), du lundi au vendredi, de 9 h à 18 h`,
  hostPhone: (number, price) =>
    `Téléphone : 0${number} (${price} € l’appel et ${price} € la minute)`,
  email: 'E-mail :',
  fax: 'Fax :',
  courtesy: 'Mme',
  country: 'France',
};

/**
 * Section numbers are added here, so the headings must not contain any. The publisher's address
 * comes ready-made in `postalAddress`, while the host's is put together on the spot with the
 * country. `courtesy` belongs to the language and not to the director, and is feminine in all
 * three sets: a change of director may mean changing it in each.
 */
const write = ({ brand, operator, postalAddress, contactEmail, host }: Facts, say: Labels) => [
  section(
    `1. ${say.headings[0]}`,
    titled(`${say.publisher(operator.company)} – ${brand}`, ''),
    say.capital(operator.capital),
    postalAddress,
    say.registry(operator.registry, operator.activityCode),
    `(${say.vat} ${operator.vatNumber})`,
    `${say.representedBy} ${operator.representative}`,
    say.phone(operator.phone, operator.phonePrice),
    `${say.email} ${contactEmail}`,
  ),
  section(`2. ${say.headings[1]}`, `${say.courtesy} ${operator.director}`),
  section(
    `3. ${say.headings[2]}`,
    titled(say.hoster(host.company), ''),
    say.capital(host.capital),
    say.registry(host.registry, host.activityCode),
    `${host.street}, ${host.town}, ${say.country}`,
    say.hostPhone(host.phone, host.phonePrice),
    `${say.fax} 0${host.fax}`,
  ),
];

/**
 * The two French editions differ only in the brand and the contact address, because operator and
 * host are shared.
 */
export const notice: Editions = {
  dataEn: write(SELVANE, english),
  dataEs: write(SELVANE, spanish),
  dataFr: write(SELVANE, french),
  dataVindara: write(VINDARA, french),
};
