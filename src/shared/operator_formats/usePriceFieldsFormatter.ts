import { useMemo } from 'react';

import { keptAnswer } from '@/app/cache/keptAnswer';
import type { PriceFieldsFormatter } from '@/backend_client';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';
import { fieldPriceFormatter } from '@/shared/formatting/fieldPriceFormatter';

import { useLocalizationSettings } from './useLocalizationSettings';

const EMPTY: PriceFieldsFormatter = {};
const usePatterns = keptAnswer(SettingsEndpoints.endpoints.getPriceFieldsFormatter);

/** Keeps a line from ending within a price. */
const keepTogether = (price: string): string => price.replace(/(\d) /g, '$1\u00a0').replace(/ (\d)/g, '\u00a0$1');

/** For amounts whose currency record is at hand; others take `useDualPriceFormatter`. */
export const usePriceFieldsFormatter = () => {
  const { data: localisation } = useLocalizationSettings();
  const patterns = usePatterns() ?? EMPTY;
  const formatFieldPrice = useMemo(() => {
    const write = fieldPriceFormatter(patterns, localisation);
    return (...price: Parameters<typeof write>) => keepTogether(write(...price));
  }, [patterns, localisation]);
  return { formatFieldPrice };
};
