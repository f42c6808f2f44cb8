import type { Currency } from '@/backend_client';
import { useGetCurrencyQuery } from '@/features/account/data';
import { getCurrency } from '@/shared/formatting/getCurrency';

export const useCurrency = (id: number | null | undefined): Currency | undefined => {
  const { data } = useGetCurrencyQuery();
  return id ? getCurrency(id, data) : undefined;
};
