import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargingSession } from '@/backend_client';
import { TableList } from '@/design_system';
import { DualCurrencyExchangeRate } from '@/shared/operator_formats/DualCurrencyExchangeRate';
import { useDualPriceFormatter } from '@/shared/operator_formats/useDualPriceFormatter';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

export const SessionStatisticLabels = ({ session, hasTariff }: { session: ChargingSession; hasTariff: boolean }) => {
  const { t } = useTranslation();
  const { formatPower, formatEnergy, formatSeconds } = useNumberFormatters();
  const { formatDualCurrencyPrice } = useDualPriceFormatter();
  const { power, energy, totalDuration, totalAmount, currencyId, electricityCostCurrencyId, operatorCountry } = session;
  const electricityCost = Number(session.electricityCost ?? 0);

  const rows = [
    { header: t('personal-charging:session-running.power'), text: power ? formatPower(power) : '-' },
    { header: t('personal-charging:session-running.energy'), text: energy ? formatEnergy(energy) : '-' },
    {
      header: t('personal-charging:session-running.duration'),
      text: totalDuration ? formatSeconds(totalDuration) : '-',
    },
  ];
  const header = t('personal-charging:session-running.amount');
  if (hasTariff) {
    const isKnown = Number.isFinite(totalAmount) && currencyId;
    rows.push({
      header,
      text: isKnown ? formatDualCurrencyPrice({ amount: totalAmount, currencyId, operatorCountry }) : '',
    });
  } else if (electricityCost > 0 && electricityCostCurrencyId) {
    rows.push({
      header,
      text: formatDualCurrencyPrice({
        amount: electricityCost,
        currencyId: electricityCostCurrencyId,
        operatorCountry,
      }),
    });
  }

  return (
    <>
      <TableList rows={rows} />
      {(hasTariff || electricityCost > 0) && (
        <DualCurrencyExchangeRate
          currencyId={currencyId || electricityCostCurrencyId}
          operatorCountry={operatorCountry}
          style={{ alignSelf: 'flex-end' }}
        />
      )}
    </>
  );
};
