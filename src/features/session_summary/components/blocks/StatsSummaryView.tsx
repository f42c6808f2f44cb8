import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargingSession } from '@/backend_client';
import { TableList } from '@/design_system';
import { SessionSummaryTestIds } from '@/features/locations/components/testIds';
import { isNumber } from '@/shared/formatting/isNumber';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

type Props = Pick<ChargingSession, 'startedAt' | 'stoppedAt' | 'duration' | 'energy' | 'powerAvg' | 'idlePeriod'>;

export const StatsSummaryView = ({ startedAt, stoppedAt, duration, energy, powerAvg, idlePeriod }: Props) => {
  const { t } = useTranslation();
  const { formatDateTime } = useDateTimeFormat();
  const { formatEnergy, formatPower, formatSeconds } = useNumberFormatters();
  const rows = [
    { header: t('session:summary.start'), text: startedAt && formatDateTime(startedAt) },
    { header: t('personal-charging:session-summary.finish'), text: stoppedAt && formatDateTime(stoppedAt) },
    {
      header: t('session:summary.duration-charge'),
      text: isNumber(duration) && formatSeconds(duration),
      textTestID: SessionSummaryTestIds.SessionDuration,
    },
    {
      header: t('session:summary.energy'),
      text: isNumber(energy) && formatEnergy(energy),
      textTestID: SessionSummaryTestIds.SessionEnergy,
    },
    { header: t('session:summary.avg-power'), text: isNumber(powerAvg) && formatPower(powerAvg) },
    { header: t('session:summary.state-periods.idle'), text: isNumber(idlePeriod) && formatSeconds(idlePeriod) },
  ];
  return <TableList rows={rows.filter(({ text }) => text)} />;
};
