/*
 * Shows the power, energy, duration and amount of a session as a table, with the exchange rate
 * below where an amount is shown or awaited. The first three rows are always there, with a dash
 * for a missing or zero value. The amount is the price of the session or else its cost of
 * electricity, each in its own currency.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargingSession } from '@/backend_client';
import { TableList } from '@/design_system';
import { DualCurrencyExchangeRate } from '@/shared/operator_formats/DualCurrencyExchangeRate';
import { useDualPriceFormatter } from '@/shared/operator_formats/useDualPriceFormatter';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

interface Props {
  session: ChargingSession;
  hasTariff: boolean;
  /** Set where electricity has a price: the amount then has a row from the start, so that nothing moves later. */
  awaitsCost?: boolean;
}

export const SessionStatisticLabels = ({ session, hasTariff, awaitsCost = false }: Props) => {
  const { t } = useTranslation();
  const { formatPower, formatEnergy, formatSeconds } = useNumberFormatters();
  const { formatDualCurrencyPrice } = useDualPriceFormatter();
  const { power, energy, totalDuration, totalAmount, currencyId, electricityCostCurrencyId, operatorCountry } = session;
  // A missing cost becomes 0. One that isn't a number becomes NaN, for which "greater than 0" is
  // false, so it too counts as no cost.
  const electricityCost = Number(session.electricityCost ?? 0);
  // Goes by the session's own price: the charger may have had no tariff then, or have left the user's list.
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
  // A positive price wins over the cost: with 3.50 and 1.20 the row says 3.50. With a price of 0
  // and a cost of 1.20 it says 1.20, tariff or not. With neither above 0, a tariff still makes the
  // session priced, and a known 0 is written out.
  if (isPriced) {
    // A price of 0 counts as known. Without an amount or its currency the row stays, with an empty
    // text.
    const isKnown = Number.isFinite(totalAmount) && currencyId;
    rows.push({
      header,
      text: isKnown ? formatDualCurrencyPrice({ amount: totalAmount, currencyId, operatorCountry }) : '',
    });
  } else if (electricityCost > 0 && electricityCostCurrencyId) {
    // Reached only with a currency for the cost. Without one, the row falls back to a dash where a
    // cost is awaited, and is left out elsewhere.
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
