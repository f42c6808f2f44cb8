import { useTranslation } from '@/app/localisation/useTranslation';
import { PriceTypeEnum, type Tariff } from '@/backend_client';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

import { pricingCards } from '../../data/elements/pricingCards';
import { priceTiles } from '../../data/periods/priceComponents';
import { categorizePricingPeriods, filterCurrentPeriodsByPriority } from '../../data/periods/touPeriods';
import type { PricingRow } from '../../data/tables/PricingRow';
import { tariffRows } from '../../data/tables/tariffRows';
import { useTariffPrices } from '../useTariffPrice';
import { asUnitPrice } from '../useUnitPrice';

/** A row with `lines` is a heading for them. */
const linesOf = (rows: PricingRow[]): string[] =>
  rows.flatMap(({ heading, label, header, text, lines }) => [
    ...(text ? [[heading, label, header, text].filter(Boolean).join(' ')] : []),
    ...linesOf(lines ?? []),
  ]);

/**
 * Returns the function that lists what charging costs `now`, one line for each price, however the screen shows them.
 * Charging is free unless `isPriced`; without a tariff the backend then doesn't tell the price.
 */
export const usePriceLines = () => {
  const translation = useTranslation();
  const { t } = translation;
  const { formatDate, formatTime } = useDateTimeFormat();
  const { formatNumber } = useNumberFormatters();
  const pricesOf = useTariffPrices();

  return (tariff: Tariff | undefined, isPriced: boolean, now?: Date): string[] => {
    if (!isPriced) return [t('session:start.pricing.free')];
    if (!tariff || tariff.priceType === PriceTypeEnum.PricingBasedSimpleText)
      return [t('session:start.pricing-based-simple-text')];

    const { price } = pricesOf(tariff);
    const write = asUnitPrice(price);
    if (tariff.priceType === PriceTypeEnum.PricingBasedTimeOfUsage) {
      const { current } = categorizePricingPeriods(tariff.pricingBasedTouPeriods, now);
      const [period] = filterCurrentPeriodsByPriority(current);
      return priceTiles(period?.priceComponents, t, write).tiles.map((tile) => `${tile.title} ${tile.price}`);
    }
    if (tariff.priceType === PriceTypeEnum.PricingBasedGeneric) {
      const cards = pricingCards(tariff.pricingElements, { translation, formatDate, formatNumber, write });
      return cards.flatMap(({ title, sections }) =>
        sections.flatMap((section) =>
          section.rows.map((row) => `${title} ${row.condition.replaceAll('\n', ', ')} ${row.price}`),
        ),
      );
    }
    return linesOf(
      tariffRows(tariff, {
        t,
        formatTime,
        price: (amount, priceFieldFormatter) => price(amount, { priceFieldFormatter }),
      }),
    );
  };
};
