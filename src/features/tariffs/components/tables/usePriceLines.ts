import { useTranslation } from '@/app/localisation/useTranslation';
import { PriceTypeEnum, type Tariff } from '@/backend_client';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

import { pricingCards } from '../../data/elements/pricingCards';
import { priceTiles } from '../../data/periods/priceComponents';
import { categorizePricingPeriods, filterCurrentPeriodsByPriority } from '../../data/periods/touPeriods';
import type { PricingRow } from '../../data/tables/PricingRow';
import { useUnitPrice } from '../useUnitPrice';
import { useTariffRows } from './useTariffRows';

/** A row with lines of its own is their heading. */
const linesOf = (rows: PricingRow[]): string[] =>
  rows.flatMap(({ heading, label, header, text, lines }) => [
    ...(text ? [[heading, label, header, text].filter(Boolean).join(' ')] : []),
    ...linesOf(lines ?? []),
  ]);

/** What charging costs now, a line for each price, whether it stands in a table, on tiles or on cards. */
export const usePriceLines = (tariff: Tariff | undefined): string[] => {
  const translation = useTranslation();
  const { t } = translation;
  const { formatDate } = useDateTimeFormat();
  const { formatNumber } = useNumberFormatters();
  const write = useUnitPrice(tariff);
  const rows = useTariffRows(tariff);
  if (!tariff || tariff.priceType === PriceTypeEnum.Free) return [t('session:start.pricing.free')];

  if (tariff.priceType === PriceTypeEnum.PricingBasedTimeOfUsage) {
    const { current } = categorizePricingPeriods(tariff.pricingBasedTouPeriods);
    const [period] = filterCurrentPeriodsByPriority(current);
    return priceTiles(period?.priceComponents, t, write).tiles.map(({ title, price }) => `${title} ${price}`);
  }
  if (tariff.priceType === PriceTypeEnum.PricingBasedGeneric) {
    const cards = pricingCards(tariff.pricingElements, { translation, formatDate, formatNumber, write });
    return cards.flatMap(({ title, sections }) =>
      sections.flatMap((section) =>
        section.rows.map(({ condition, price }) => `${title} ${condition.replaceAll('\n', ', ')} ${price}`),
      ),
    );
  }
  return linesOf(rows);
};
