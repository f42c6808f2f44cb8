import { useMemo } from 'react';

import { dateTimeFormatters } from '@/shared/formatting/dateTimeFormatters';

import { useLocalizationSettings } from './useLocalizationSettings';

/** `const { formatDate, formatTime, formatDateTime } = useDateTimeFormat()` */
export const useDateTimeFormat = () => {
  const { data } = useLocalizationSettings();
  return useMemo(() => dateTimeFormatters(data), [data]);
};
