/*
 * Offers the fetched timezones in a searchable select. The label includes the offset, but the
 * value is the bare name, which the caller holds.
 */
import type { ComponentProps } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Select } from '@/design_system';
import { useGetTimezonesQuery } from '@/features/home_charging/data/PersonalChargingEndpoints';

export const TimezoneSelect = (select: Pick<ComponentProps<typeof Select<string>>, 'value' | 'setValue'>) => {
  const { t } = useTranslation();
  // The list is empty until the query has data.
  const { data: timezones = [] } = useGetTimezonesQuery();
  return (
    <Select
      {...select}
      searchable
      label={t('personalAssets:configuration.select-timezone')}
      items={timezones.map(({ name, nameWithOffset }) => ({ value: name, label: nameWithOffset }))}
    />
  );
};
