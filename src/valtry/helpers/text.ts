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
