export interface TextLink {
  href: string;
  linkText: string;
  beforeMatch: string;
  /** On the last link only. */
  afterMatch?: string;
}

const ANCHOR = /<a\s+(?:[^>]*\s)?href='([^']*)'[^>]*>([^<]+)<\/a>/g;

/** The links of a message; an address counts only between single quotes. */
export function extractLinksFromString(text: string): TextLink[] {
  let end = 0;
  const links = [...text.matchAll(ANCHOR)].map((match): TextLink => {
    const [anchor, href, linkText] = match;
    const beforeMatch = text.slice(end, match.index);
    end = match.index + anchor.length;
    return { href, linkText, beforeMatch };
  });
  const last = links.at(-1);
  if (last) last.afterMatch = text.slice(end);
  return links;
}

export const withoutTags = (text: string) => text.replace(/<[^>]*>/g, '');

/** "/cgu#payment#x" is the path "/cgu" with the fragment "payment". */
export function splitFragment(address: string) {
  const [path, hash = ''] = address.split('#');
  return { path, hash };
}
