/*
 * Prepares the building blocks of a tariff's price table. The row blocks are arrays of one row or
 * none, so a table can spread them without checking for missing prices. Some are finished rows;
 * others are functions that take the name of a fee. Each row carries its place in the operator's
 * order, if it has one, for a later sort.
 */
import type { LooseNumber, Tariff } from '@/backend_client';
import type { PriceField } from '@/shared/formatting/fieldPriceFormatter';

import type { PricingRow, RowOrder, TableWriting } from './PricingRow';

export interface TariffWriting extends TableWriting {
  /** The driver's subscription has free energy that counts here. */
  canUseChargingAllowance?: boolean;
}

type Loose = LooseNumber | null | undefined;
type Key = keyof RowOrder;
/**
 * A name that is at once a row in the order, a price field and a member of the tariff, so that one
 * word serves for all three lookups.
 */
type Fee = Key & PriceField & keyof Tariff;

const isPresent = (value: Loose): boolean => value !== null && value !== undefined;
/**
 * Stricter than `isPresent`: a 0 is present but not set. Missing and unreadable values fail as
 * well, since NaN > 0 is false.
 */
const isSet = (value: Loose): boolean => Number(value) > 0;

/** The rows that the tables of all price types are made of; each gives none where the tariff has no such price. */
export const rowsOf = (
  tariff: Tariff,
  { t, price, order, canUseChargingAllowance }: TariffWriting,
  forcedField?: PriceField,
) => {
  // Only handed on: no row in this function adds the mark by itself, so a table passes it as
  // `after` where it wants it.
  const mark = canUseChargingAllowance ? '*' : '';
  // `content` is spread last, so a `priority` in it would win over the operator's.
  const row = (isShown: boolean, key: Key | undefined, content: PricingRow): PricingRow[] =>
    isShown ? [{ priority: key && order?.[key], ...content }] : [];
  // `forcedField` changes only the field that the price is formatted for; the amount still comes
  // from the tariff's member `name`.
  const amount = (name: Fee) => price(Number(tariff[name]), forcedField ?? name);
  // The text is built before `row` decides, so `price` also runs for rows that are then left out,
  // with NaN if the member is undefined.
  const fee = (name: Fee, header: string, after = '') =>
    row(isSet(tariff[name]), name, { header, text: amount(name) + after });
  const minutes = (period: Loose) =>
    t('session:start.pricing.duration-fee-grace-period-value', { period: period ?? 0 });

  return {
    row,
    fee,
    mark,
    connectionFee: fee('connectionFee', t('session:start.pricing.connection-fee')),
    minPrice: fee('minPrice', t('session:start.pricing.min_price')),
    energy: (name: Fee, after = '') => fee(name, t('session:start.pricing.per-kwh'), after),
    // A missing period is worded as 1; the amount is not converted.
    duration: (name: Fee) =>
      fee(name, t('session:start.pricing.per-period-minutes', { period: tariff.pricingPeriodInMinutes ?? 1 })),
    /** Shown for a fee of 0 too: drivers want to know that idling is free. */
    idle: (name: Fee, note?: string) =>
      row(isPresent(tariff[name]), name, {
        header: t('session:start.pricing.idle-fee-per-minute'),
        note,
        text: amount(name),
      }),
    idleGrace: row(isPresent(tariff.idleFeeGracePeriodMinutes), 'idleFeeGracePeriodMinutes', {
      header: t('session:start.pricing.idle-fee-grace-period'),
      text: minutes(tariff.idleFeeGracePeriodMinutes),
    }),
    durationGrace: row(isSet(tariff.durationFeeGracePeriod), 'durationFeeGracePeriod', {
      header: t('session:start.pricing.duration-fee-grace-period-label'),
      text: minutes(tariff.durationFeeGracePeriod),
    }),
  };
};
