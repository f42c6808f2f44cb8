import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargingSession } from '@/backend_client';
import { Table } from '@/design_system';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

import { getState } from '../../data/summary/summaryRules';
import { Section } from '../blocks/Section';
import { useStackedPrice } from '../useStackedPrice';

const COLUMNS = ['start', 'state', 'duration', 'amount'] as const;

interface Props extends Pick<ChargingSession, 'chargingPeriods' | 'currencyId' | 'operatorCountry'> {
  showAmount?: boolean;
}

/** The periods of a session. A star marks those that used a subscription's free energy. */
export const ChargingPeriodsTable = ({ chargingPeriods, showAmount = true, ...origin }: Props) => {
  const { t } = useTranslation();
  const { formatDateTime } = useDateTimeFormat();
  const { formatSeconds } = useNumberFormatters();
  const price = useStackedPrice(origin);
  if (!chargingPeriods) return null;

  const columns = COLUMNS.filter((column) => showAmount || column !== 'amount');
  const rows = chargingPeriods.map(({ startedAt, state, durationInSeconds, amount, freeEnergyWh = 0 }) => {
    const cells = {
      start: formatDateTime(startedAt),
      state: t(getState(state)),
      duration: durationInSeconds ? formatSeconds(durationInSeconds) : '-',
      amount: `${price(amount)}${freeEnergyWh > 0 ? ' *' : ''}`,
    };
    return columns.map((column) => cells[column]);
  });
  return (
    <Section title={t('session:summary.state-periods.title')}>
      <Table headers={columns.map((column) => t(`session:summary.state-periods.${column}`))} rows={rows} />
    </Section>
  );
};
