import { useTranslation } from '@/app/localisation/useTranslation';
import type { Day } from '@/backend_client';
import { Select } from '@/design_system';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';

export const DaySelect = ({
  days,
  value,
  onPick,
}: {
  days: readonly Day[];
  value: Day;
  onPick: (day: Day) => void;
}) => {
  const { t } = useTranslation();
  const { formatDate } = useDateTimeFormat();
  return (
    <Select
      label={t('session:start.pricing.period-dropdown-date-label')}
      items={days.map((day) => ({ value: day, label: formatDate(day) }))}
      value={value}
      setValue={onPick}
    />
  );
};
