import { useTranslation } from '@/app/localisation/useTranslation';
import type { Tariff } from '@/backend_client';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';

import { useTariffInfo } from '../../data/record/useTariffInfo';
import type { PricingRow } from '../../data/tables/PricingRow';
import { tariffRows } from '../../data/tables/tariffRows';
import { useTariffPrice } from '../useTariffPrice';

/** A tariff's prices, written out. */
export const useTariffRows = (tariff: Tariff | undefined, canUseChargingAllowance?: boolean): PricingRow[] => {
  const { t } = useTranslation();
  const { formatTime } = useDateTimeFormat();
  const { order } = useTariffInfo(tariff?.id);
  const { price } = useTariffPrice(tariff);
  if (!tariff) return [];
  return tariffRows(tariff, {
    t,
    formatTime,
    order,
    canUseChargingAllowance,
    price: (amount, priceFieldFormatter) => price(amount, { priceFieldFormatter }),
  });
};
