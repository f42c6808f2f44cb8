import { useMemo } from 'react';

import type { PriceFieldsFormatter } from '@/backend_client';
import { useGetPriceFieldsFormatterQuery } from '@/features/account/data';
import { fieldPriceFormatter } from '@/shared/formatting/fieldPriceFormatter';

import { useLocalizationSettings } from './useLocalizationSettings';

const EMPTY: PriceFieldsFormatter = {};

/** For amounts whose currency record is at hand; others take `useDualPriceFormatter`. */
export const usePriceFieldsFormatter = () => {
  const { data: localisation } = useLocalizationSettings();
  const { data: patterns = EMPTY } = useGetPriceFieldsFormatterQuery();
  const formatFieldPrice = useMemo(() => fieldPriceFormatter(patterns, localisation), [patterns, localisation]);
  return { formatFieldPrice };
};
