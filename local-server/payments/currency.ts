import type { Member } from '../world/member';

/** Where members pay in another currency than euros, and how much of it makes a euro. */
const CURRENCIES: Partial<Record<string, [code: string, rate: number]>> = {
  BG: ['BGN', 2],
  CA: ['CAD', 1.5],
  DK: ['DKK', 7.5],
  SE: ['SEK', 10],
  TN: ['TND', 3],
  US: ['USD', 1],
};

const currencyFor = ({ city }: Member) => CURRENCIES[city.country] ?? (['EUR', 1] as const);

export const currencyOf = (member: Member) => currencyFor(member)[0];

export const toCurrency = (member: Member, euros: number) =>
  Math.round(euros * currencyFor(member)[1] * 100) / 100;

/** As the service words a price. */
export const wordPrice = (member: Member, amount: number) =>
  new Intl.NumberFormat(`${member.language}-${member.city.country}`, {
    style: 'currency',
    currency: currencyOf(member),
  }).format(amount);
