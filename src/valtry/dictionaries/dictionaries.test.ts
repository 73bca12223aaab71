/*
 * Holds the texts of the languages against one another, with the French ones as the measure for
 * keys, placeholders and markup. The files are read once from disk, then used in two ways: as raw
 * text, which still shows how the keys were written, and parsed and flattened, so that a rule can
 * be put to one text at a time. Most rules go through `faults`, which gives back the offending
 * entries, so a failed test prints the keys and texts at fault.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';

import { dictionaries, type Dictionary, type Language } from './index';

type Texts = Record<string, string>;

const languages = Object.keys(dictionaries) as Language[];
/**
 * Kept as text because JSON.parse drops the first of two equal keys without a word, and a doubled
 * key could then no longer be seen.
 */
const files = Object.fromEntries(
  languages.map((name) => [name, readFileSync(path.join(__dirname, `texts/${name}.json`), 'utf8')]),
);
const read = (name: string): Dictionary => JSON.parse(files[name]);

/** Nested texts under the dotted key by which they are looked up. */
const flatten = (dictionary: object): Texts =>
  Object.fromEntries(
    Object.entries(dictionary).flatMap(([key, value]) =>
      typeof value === 'string'
        ? [[key, value]]
        : Object.entries(value as Texts).map(([inner, text]) => [`${key}.${inner}`, text]),
    ),
  );

const texts = Object.fromEntries(languages.map((name) => [name, flatten(read(name))]));
const french = texts.fr;

/**
 * The matches are sorted, so a translation may place them in another order, but how often each
 * occurs still counts.
 */
const all = (pattern: RegExp) => (text: string) => (text.match(pattern) ?? []).sort().join(' ');
const placeholders = all(/{{.*?}}/g);
/**
 * Tags that begin with "br" are passed over, so line breaks may differ from the French.
 */
const markup = all(/<\/?(?!br)[a-z_]+( [^>]*)?>|%s/g);

/** The texts of a language that break a rule, with their keys. */
const faults = (language: Language, isFaulty: (text: string, key: string) => boolean) =>
  Object.entries(texts[language]).filter(([key, text]) => isFaulty(text, key));

/**
 * "abo_61_pid" is compared as "abo61pid": case and punctuation don't count in the order.
 */
const letters = (key: string) => key.toLowerCase().replace(/[^a-z0-9]/g, '');
const isSorted = (keys: string[]) =>
  keys.every((key, i) => i === 0 || letters(keys[i - 1]) <= letters(key));

describe.each(languages)('%s', (language) => {
  test('has the keys of every language, each once, in one order', () => {
    // Relies on an indent of two spaces for the outer keys; the deeper keys of a group don't
    // match.
    const written = [...files[language].matchAll(/^ {2}"(.+?)":/gm)].map(([, key]) => key);
    expect(written).toEqual(Object.keys(read('fr')));
    expect(isSorted(written)).toBe(true);
    expect(Object.keys(texts[language])).toEqual(Object.keys(french));
  });

  test('carries placeholders, links and bold spans as the French does', () => {
    expect(
      faults(
        language,
        (text, key) =>
          placeholders(text) !== placeholders(french[key]) || markup(text) !== markup(french[key]),
      ),
    ).toEqual([]);
  });

  // Well-formed placeholders are taken out first, so a brace that is left over is a fault: "{{
  // count }}" with blanks stays and is caught. A lone "-" must stand in the same places as in the
  // French.
  test('leaves no text blank or with markup that no screen reads', () => {
    expect(
      faults(
        language,
        (text, key) =>
          !text.trim() ||
          (text === '-') !== (french[key] === '-') ||
          /<b>[^<]*<b>|<a [^>]*"|{[^{]|[^}]}(?!})/.test(text.replace(/{{\w+}}/g, '')),
      ),
    ).toEqual([]);
  });

  test('keeps the shapes that screens take apart', () => {
    const of = texts[language];
    expect(of.abo_61_pid).toMatch(/^3 \S+ \S+$/);
    expect(of.boost_left).toMatch(/<b>{{count}}<\/b>/);
    expect(of.havent_you_received_the_code).toMatch(/{{time}}s$/);
    expect(of.call_duration_content).toContain('%s');
    expect(of.you_can_login_with_new_password.match(/[.!](\s|$)/g)).toHaveLength(2);
    // Screens put "!" behind the first and a star behind the second.
    expect(of.you_can_now_make_a_call).toMatch(language === 'fr' ? /\u202f$/ : /\S$/);
    expect(of.popular_choice).toMatch(/\u00a0$/);
    // Two different answers mustn't read alike, unless they do so in French too.
    const answers = Object.keys(of).filter((key) => /_pid$|^(no_matter|to_fill)$/.test(key));
    for (const key of ['no_matter', 'to_fill'])
      expect(
        answers.filter((other) => of[other] === of[key] && french[other] !== french[key]),
      ).toEqual([]);
  });
});

test.each(['el', 'bg'] as const)('%s is written in its own letters', (language) => {
  const own = language === 'el' ? /[α-ω]/i : /[а-я]/i;
  // A single word may be the name of a product or a service.
  const isPhrase = (text: string) => /\p{L}\s+\p{L}/u.test(text.replace(/{{.*?}}|<.*?>/g, ''));
  // One letter of the own alphabet is enough to pass.
  const foreign = faults(language, (text) => isPhrase(text) && !own.test(text));
  expect(foreign.filter(([key, text]) => text !== texts.en[key])).toEqual([]);
});

test('nothing is left in English', () => {
  // Texts of up to three words are left out, as those can be the same in two languages.
  const sentences = Object.entries(texts.en).filter(([, text]) => text.split(' ').length > 3);
  for (const language of languages.filter((name) => name !== 'en'))
    expect(sentences.filter(([key, text]) => texts[language][key] === text)).toEqual([]);
});

test.each(languages)('%s names no brand, and no address that somebody may own', (language) => {
  expect(faults(language, (text) => /vindar|selvan|@(?!example\.com)\w+\./i.test(text))).toEqual(
    [],
  );
});
