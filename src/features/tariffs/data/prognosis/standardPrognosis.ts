/*
 * Turns price periods into table rows: a header with the times, and below it a line for each fee
 * worth showing, sorted by the operator's order. A separate helper lists seven days in a row.
 */
import { addDays } from 'date-fns/addDays';

import type { Day, TariffPricePeriod } from '@/backend_client';
import type { PriceField } from '@/shared/formatting/fieldPriceFormatter';

import { formatToYMD } from '../periods/formatToYMD';
import { sortPricing } from '../record/tariffRecord';
import type { PricingRow, RowOrder, TableWriting } from '../tables/PricingRow';

/**
 * `today` is itself the first entry: from 2026-12-30 the list runs to 2027-01-05.
 */
export const comingWeek = (today = new Date()): Day[] =>
  Array.from({ length: 7 }, (_, days) => formatToYMD(addDays(today, days)));

/** Each period of a day with its fees. */
export const standardPrognosisRows = (
  periods: readonly TariffPricePeriod[],
  { t, price, formatTime, order }: TableWriting,
): PricingRow[] =>
  periods.map(({ startTime, endTime, connectionFee, energyPerKwh, duration, idle }) => {
    // Gives an array of one line or none, so that the results can be spread into one list. The
    // condition is separate from the amount because the fees differ on whether 0 is shown.
    const fee = (
      isShown: unknown,
      key: keyof RowOrder,
      header: string,
      amount: number | undefined,
      field: PriceField,
    ) => (isShown ? [{ priority: order?.[key], header, text: price(Number(amount ?? 0), field) }] : []);
    // Unlike the other fees, one of 0 counts here: a unit of 15 with a fee of 0 is shown. A
    // missing fee, or a missing or zero unit, hides the line.
    const hasIdleFee = idle?.billableUnit && idle.fee !== null && idle.fee !== undefined;
    return {
      header: `${formatTime(startTime)}-${formatTime(endTime)}`,
      lines: sortPricing([
        ...fee(
          Number(connectionFee),
          'connectionFee',
          t('session:start.pricing.connection-fee'),
          connectionFee,
          'connectionFee',
        ),
        ...fee(
          Number(energyPerKwh),
          'energyPerKwh',
          t('session:start.pricing.per-kwh'),
          energyPerKwh,
          'priceForEnergy',
        ),
        ...fee(
          duration?.billableUnit && Number(duration.fee),
          'durationFee',
          t('session:start.pricing.per-period-minutes', { period: duration?.billableUnit ?? 1 }),
          duration?.fee,
          'priceForDuration',
        ),
        ...fee(
          hasIdleFee,
          'idleFee',
          t('session:start.pricing.idle-fee-per-minutes', { idleMinutes: idle?.billableUnit ?? 1 }),
          idle?.fee,
          'priceForIdle',
        ),
      ]),
    };
  });
