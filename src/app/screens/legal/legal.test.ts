/*
 * Checks the legal texts as data, without drawing them. Each edition is held against its expected
 * number of items, its numbering, its brand and some rules of clean typesetting. The other tests
 * cover which addresses become links, what they show and where they lead.
 */
import { WEB_URL } from '@/app/constants/links';

import type { LegalDocument, LegalSectionItem } from './format';
import { getLinkTarget, getLinkText, isHaslink, splitAtAddresses } from './links';
import { charter } from './texts/charter';
import { dataVindara as dataPrivacy } from './texts/data-privacy';
import { notice } from './texts/notice';
import { terms } from './texts/terms';

function getText({ content }: LegalSectionItem) {
  if (typeof content === 'string') return content;
  if (content.kind === 'rich') return content.runs.map(({ text }) => text).join('');
  // Three levels reach the deepest text: the pair of head and rows, the cells of a row, the lines
  // of a cell.
  if (content.kind === 'table') return [content.head, content.rows].flat(3).join(' ');
  return content.entries.map((entry) => `${entry.subTitle} ${entry.subContent}`).join(' ');
}

const getTexts = (document: LegalDocument) =>
  document.flatMap(({ title, data }) => [
    title,
    ...data.flatMap((item) => [item.title ?? '', getText(item)]),
  ]);

/**
 * Items in each of the 20 sections; adding or removing a clause means changing its number here.
 */
const PLAIN_TERMS = [1, 1, 1, 1, 2, 2, 2, 2, 4, 2, 1, 1, 1, 5, 1, 4, 1, 1, 4, 1];
const FRENCH_TERMS = [2, 1, 12, 1, 2, 20, 27, 2, 4, 2, 2, 1, 3, 5, 1, 4, 1, 1, 4, 1];

type Case = [name: string, document: LegalDocument, itemsBySection: number[]];

/**
 * The end of a name matters: the brand check below reads it to know which words are forbidden.
 */
const cases: Case[] = [
  ...Object.entries(terms).map(([name, one]): Case => [
    `terms ${name}`,
    one,
    name === 'dataVindara' ? FRENCH_TERMS : PLAIN_TERMS,
  ]),
  ...Object.entries(charter).map(([name, one]): Case => [
    `charter ${name}`,
    one,
    [6, 1, 1, 1, 1, 1, 4],
  ]),
  ...Object.entries(notice).map(([name, one]): Case => [`notice ${name}`, one, [8, 1, 6]]),
  ['data privacy dataVindara', dataPrivacy, [4, 3, 5, 28, 18, 9, 10, 2, 1, 9, 16, 2, 4]],
];

test.each(cases)('%s is whole, in order, and of its own brand', (name, document, items) => {
  // Comparing the whole list shows which section has lost or gained an item.
  expect(document.map(({ data }) => data.length)).toEqual(items);

  document
    .filter(({ title }) => title)
    .forEach(({ title, data }, i) => {
      expect(parseInt(title)).toBe(i + 1);
      // The number is sought in the item's title or, without one, in its text. Items without a
      // number drop out; those left in section 2 must read 2.1, 2.2 and so on, with no gap.
      const clauses = data.flatMap((item) => /^\d+\.\d+/.exec(item.title || getText(item)) ?? []);
      expect(clauses).toEqual(clauses.map((_, j) => `${i + 1}.${j + 1}`));
    });

  // The bar keeps a space that ends one text from joining a space that begins the next.
  const whole = getTexts(document).join('|');
  expect(whole).not.toMatch(/undefined|\[object|<\/?b>|[{}\n]| {2}/);
  // No line begins with a sign.
  expect(whole).not.toMatch(/ [:;?!»€]|« /);
  expect(whole).not.toMatch(name.endsWith('Vindara') ? /selvane/i : /vindara|legal-notices|•/i);

  // Tables are left out, as they may repeat; any other item that occurs twice makes the set
  // smaller than the list.
  const paragraphs = document
    .flatMap(({ data }) => [...data])
    .filter(({ content }) => typeof content === 'string' || content.kind !== 'table')
    .map((item) => item.title + getText(item));
  expect(new Set(paragraphs).size).toBe(paragraphs.length);
});

test('the French brand’s terms link to its site, its notice and its address, and nowhere else', () => {
  // Counted by the words shown, with their case, so a capital makes a separate entry.
  const counts: Record<string, number> = {};
  for (const text of getTexts(terms.dataVindara))
    for (const address of splitAtAddresses(text).filter((_, i) => i % 2))
      counts[getLinkText(address)] = (counts[getLinkText(address)] ?? 0) + 1;

  expect(counts).toEqual({
    ici: 4,
    'vindara.example': 2,
    'Vindara.example': 28,
    'contact@vindara.example': 3,
  });
  const linked = terms.dataVindara.filter(({ title }) => isHaslink(title));
  expect(linked.map(({ title }) => parseInt(title))).toEqual([5, 7, 12]);
});

test.each([
  [
    'Write to contact@selvane.example.',
    'contact@selvane.example',
    'mailto:contact@selvane.example',
  ],
  ['On Selvane.example, see 6.1.', 'Selvane.example', WEB_URL.PROD],
  ['At www.selvane.example/help.', 'www.selvane.example/help', `${WEB_URL.PROD}/help`],
  ['At https://pay.example. Then', 'https://pay.example', 'https://pay.example'],
])('"%s" has one link', (text, shown, target) => {
  // One address cuts a text into three pieces, which leaves one in rest; a second address would
  // leave three.
  const [, address, ...rest] = splitAtAddresses(text);
  expect([getLinkText(address), getLinkTarget(address), rest.length]).toEqual([shown, target, 1]);
});
