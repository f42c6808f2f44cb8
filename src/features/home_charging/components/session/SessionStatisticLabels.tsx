import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargingSession } from '@/backend_client';
import { TableList } from '@/design_system';
import { DualCurrencyExchangeRate } from '@/shared/operator_formats/DualCurrencyExchangeRate';
import { useDualPriceFormatter } from '@/shared/operator_formats/useDualPriceFormatter';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

interface Props {
  session: ChargingSession;
  hasTariff: boolean;
  /** Its electricity has a price: the amount has its row before the first cent, or it would push what is below. */
  awaitsCost?: boolean;
}

export const SessionStatisticLabels = ({ session, hasTariff, awaitsCost = false }: Props) => {
  const { t } = useTranslation();
  const { formatPower, formatEnergy, formatSeconds } = useNumberFormatters();
  const { formatDualCurrencyPrice } = useDualPriceFormatter();
  const { power, energy, totalDuration, totalAmount, currencyId, electricityCostCurrencyId, operatorCountry } = session;
  const electricityCost = Number(session.electricityCost ?? 0);
  // The session's own price holds: its charger may have had no tariff then, or be out of the reader's list by now.
  const isPriced = Number(totalAmount) > 0 || (hasTariff && !(electricityCost > 0));

  const rows = [
    { header: t('personal-charging:session-running.power'), text: power ? formatPower(power) : '-' },
    { header: t('personal-charging:session-running.energy'), text: energy ? formatEnergy(energy) : '-' },
    {
      header: t('personal-charging:session-running.duration'),
      text: totalDuration ? formatSeconds(totalDuration) : '-',
    },
  ];
  const header = t('personal-charging:session-running.amount');
  if (isPriced) {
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
  } else if (awaitsCost) rows.push({ header, text: '-' });

  return (
    <>
      <TableList rows={rows} />
      {(isPriced || awaitsCost || electricityCost > 0) && (
        <DualCurrencyExchangeRate
          currencyId={currencyId || electricityCostCurrencyId}
          operatorCountry={operatorCountry}
          style={{ alignSelf: 'flex-end' }}
        />
      )}
    </>
  );
};
