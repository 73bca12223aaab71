/** A number that may arrive as its digits, and is kept as received. */
export type Amount = number | string;

/** What an amount comes to; 0 where there is none. */
export const toNumber = (amount: Amount | null | undefined) => Number(amount) || 0;

/** Whether a flag says yes, however it was sent: the texts "0" and "false" say no. */
export const isOn = (flag: unknown) => Boolean(flag) && flag !== '0' && flag !== 'false';
