import { toCents } from './toCents';

/** What one unit is worth in euros, by the currency's id. */
const IN_EUROS: Record<number, number> = { 1: 1, 2: 1.15, 3: 0.511_292 };

/** Converts at fixed rates: a wallet holds one currency, but its owner may charge and top up in others. */
export const convert = (amount: number, from: number, to: number): number => {
  if (from === to) return amount;
  const [given, asked] = [IN_EUROS[from], IN_EUROS[to]];
  if (!given || !asked) throw new Error(`There is no rate between the currencies ${from} and ${to}.`);
  return toCents((amount * given) / asked);
};
