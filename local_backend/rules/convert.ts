import { toCents } from './toCents';

/** What one unit is worth in euros, by the currency's id. */
const IN_EUROS: Record<number, number> = { 1: 1, 2: 1.15, 3: 0.511_292 };

/** At fixed rates: a wallet holds one currency, and its owner charges and tops up in others too. */
export const convert = (amount: number, from: number, to: number): number => {
  if (from === to) return amount;
  const [given, asked] = [IN_EUROS[from], IN_EUROS[to]];
  if (!given || !asked) throw new Error(`There is no rate between the currencies ${from} and ${to}.`);
  return toCents((amount * given) / asked);
};
