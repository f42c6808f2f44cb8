import { useTranslation } from '@/app/localisation/useTranslation';
import { Select } from '@/design_system';
import type { HistoryRange } from '@/features/active_session/data/SessionReads';

import type { PeriodValues } from '../../data/history/historyRanges';
import { CalendarDateTimePicker } from './CalendarDateTimePicker';

const PERIODS = [
  ['last30s', 'sessions-history:30-days'],
  ['last60', 'sessions-history:60-days'],
  ['all', 'sessions-history:all-sessions'],
  ['custom', 'sessions-history:custom-period'],
] as const;

interface Props {
  value: PeriodValues;
  onChoose: (value: PeriodValues) => void;
  onCustomRange: (range: HistoryRange) => void;
}

export const SelectPeriod = ({ value, onChoose, onCustomRange }: Props) => {
  const { t } = useTranslation();
  return (
    <>
      <Select
        label={t('sessions-history:period-label')}
        items={PERIODS.map(([period, text]) => ({ value: period, label: t(text) }))}
        value={value}
        setValue={onChoose}
      />
      {value === 'custom' && <CalendarDateTimePicker onApply={onCustomRange} />}
    </>
  );
};
