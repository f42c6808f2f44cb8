import { PriceFieldsFormatterTypeEnum, type Tariff } from '@/backend_client';
import type { DualPriceFormatTypeEnum } from '@/shared/formatting/dualPriceFormatters';

import type { WriteUnitPrice } from '../data/periods/priceComponents';
import { useTariffPrice } from './useTariffPrice';

/** Writes the prices of periods and elements: with their unit, and never with a mark for tax. */
export const useUnitPrice = (tariff: Tariff | undefined, formatType?: DualPriceFormatTypeEnum): WriteUnitPrice => {
  const { price } = useTariffPrice(tariff);
  return (amount, additionalText) =>
    price(amount, {
      additionalText,
      formatType,
      arePricesTaxInclusive: true,
      priceFieldFormatter: PriceFieldsFormatterTypeEnum.UnitPriceFormatter,
    });
};
