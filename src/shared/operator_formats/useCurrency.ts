import type { Currency } from '@/backend_client';
import { getCurrency } from '@/shared/formatting/getCurrency';

import { useCurrencies } from './useCurrencies';

export const useCurrency = (id: number | null | undefined): Currency | undefined => {
  const currencies = useCurrencies();
  return id ? getCurrency(id, currencies) : undefined;
};
