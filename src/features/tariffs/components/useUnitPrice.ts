import { PriceFieldsFormatterTypeEnum, type Tariff } from '@/backend_client';
import type { DualPriceFormatTypeEnum } from '@/shared/formatting/dualPriceFormatters';

import type { WriteUnitPrice } from '../data/periods/priceComponents';
import { useTariffPrice, type WritePrice } from './useTariffPrice';

/** Writes the prices of periods and elements: with their unit, and never with a mark for tax. */
export const asUnitPrice =
  (price: WritePrice, formatType?: DualPriceFormatTypeEnum): WriteUnitPrice =>
  (amount, additionalText) =>
    price(amount, {
      additionalText,
      formatType,
      arePricesTaxInclusive: true,
      priceFieldFormatter: PriceFieldsFormatterTypeEnum.UnitPriceFormatter,
    });

export const useUnitPrice = (tariff: Tariff | undefined, formatType?: DualPriceFormatTypeEnum): WriteUnitPrice =>
  asUnitPrice(useTariffPrice(tariff).price, formatType);
