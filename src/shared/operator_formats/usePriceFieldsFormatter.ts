import { useMemo } from 'react';

import { keptAnswer } from '@/app/cache/keptAnswer';
import type { PriceFieldsFormatter } from '@/backend_client';
import { SettingsEndpoints } from '@/features/account/data';
import { fieldPriceFormatter } from '@/shared/formatting/fieldPriceFormatter';

import { useLocalizationSettings } from './useLocalizationSettings';

const EMPTY: PriceFieldsFormatter = {};
const usePatterns = keptAnswer(SettingsEndpoints.endpoints.getPriceFieldsFormatter);

/** For amounts whose currency record is at hand; others take `useDualPriceFormatter`. */
export const usePriceFieldsFormatter = () => {
  const { data: localisation } = useLocalizationSettings();
  const patterns = usePatterns() ?? EMPTY;
  const formatFieldPrice = useMemo(() => fieldPriceFormatter(patterns, localisation), [patterns, localisation]);
  return { formatFieldPrice };
};
