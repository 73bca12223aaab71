import type { LegalDocument, LegalSectionItem } from '../../format';
import { BULLET } from '../writing';

const CLAUSE_NUMBER = /^\d+\.\d+\. /;

/** A bold label that begins with a clause's number is that clause's title. */
function toPlain({ title = '', content }: LegalSectionItem) {
  if (typeof content === 'string') return { title, content };
  if (content.kind !== 'rich') throw new Error('Only paragraphs can run on');
  const texts = content.runs.map(({ text }) => text);
  if (!CLAUSE_NUMBER.test(texts[0])) return { title, content: texts.join('') };
  return { title: texts[0].replace(/\.$/, ''), content: texts.slice(1).join('').trim() };
}

/** One paragraph under each title: rows and further paragraphs run on in it. */
export const asPlainProse = (document: LegalDocument): LegalDocument =>
  document.map(({ title, data }) => {
    const clauses: { title: string; content: string }[] = [];
    for (const item of data.map(toPlain)) {
      const content = item.content.replace(BULLET, '');
      const last = clauses.at(-1);
      if (last && !item.title) last.content += ` ${content}`;
      else clauses.push({ title: item.title, content });
    }
    return { title, data: clauses };
  });
