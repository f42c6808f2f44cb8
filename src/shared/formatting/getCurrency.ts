import type { Currencies, Currency } from '@/backend_client';

export const getCurrency = (id: number, currencies: Currencies = {}): Currency | undefined => currencies[id];

/** Tariffs name their currency by its code: "EUR". */
export const getCurrencyByTariffCode = (code: string, currencies: Currencies = {}): Currency | undefined =>
  Object.values(currencies).find((currency) => currency.code === code);
