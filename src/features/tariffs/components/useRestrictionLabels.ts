import { useMemo } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { PriceComponentTypeEnum } from '@/backend_client';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';

import { getRestrictionLabels, type RestrictionSource } from '../data';

/** When a price applies, in the user's words and the operator's way to write dates. */
export const useRestrictionLabels = (
  source: RestrictionSource | null | undefined,
  priceType?: PriceComponentTypeEnum,
) => {
  const translation = useTranslation();
  const { formatDate } = useDateTimeFormat();
  return useMemo(
    () => getRestrictionLabels(source, { translation, formatDate }, priceType),
    [source, translation, formatDate, priceType],
  );
};
