import { useMemo } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { numberFormatters } from '@/shared/formatting/numberFormatters';

import { useLocalizationSettings } from './useLocalizationSettings';

/** `const { formatEnergy, formatPower, formatSeconds } = useNumberFormatters()` */
export const useNumberFormatters = () => {
  const { data } = useLocalizationSettings();
  const translation = useTranslation();
  return useMemo(() => numberFormatters(data, translation), [data, translation]);
};
