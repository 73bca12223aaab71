export const br2nl = (text: string) => text.replaceAll('<br/>', '\n');

/** `pushOnlineMessage` becomes `push_online_message`. */
export const camelCaseToUnderscoreCase = (text: string) =>
  text.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);

export interface TextRun {
  text: string;
  bold: boolean;
}

/** Cuts a text at its bold pieces. */
export function getListTextBold(text?: unknown): TextRun[] {
  if (typeof text !== 'string') return [];
  return text
    .split(/<b>(.*?)<\/b>/gis)
    .map((piece, index) => ({ text: piece, bold: index % 2 === 1 }))
    .filter((run) => run.text);
}

/** The number in a price such as "9,99 €"; not-a-number without decimals after a comma. */
export function splitStringPrice(price?: string | null): number {
  const [, whole, decimals] = /^\s*(\d+),(\d+)\s*\D$/.exec(price ?? '') ?? [];
  return Number(`${whole}.${decimals}`);
}

/** Reads JSON, and also a list of one number with a leading zero, `[0612]`, which JSON refuses. */
export function isExistZeroFirstArrayString(text: string): { isExist: boolean; value: unknown } {
  try {
    return { isExist: false, value: JSON.parse(text) };
  } catch {
    const isExist = text.includes('0');
    return { isExist, value: text.includes('[') ? [isExist ? text.slice(2, -1) : ''] : text };
  }
}
