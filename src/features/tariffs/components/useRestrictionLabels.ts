import { useMemo } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { PriceComponentTypeEnum } from '@/backend_client';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

import { getRestrictionLabels, type RestrictionSource } from '../data/restrictions/getRestrictionLabels';

/** When a price applies, in the user's words and the operator's way to write dates. */
export const useRestrictionLabels = (
  source: RestrictionSource | null | undefined,
  priceType?: PriceComponentTypeEnum,
) => {
  const translation = useTranslation();
  const { formatDate } = useDateTimeFormat();
  const { formatNumber } = useNumberFormatters();
  return useMemo(
    () => getRestrictionLabels(source, { translation, formatDate, formatNumber }, priceType),
    [source, translation, formatDate, formatNumber, priceType],
  );
};
