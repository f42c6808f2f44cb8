import { useTranslation } from '@/app/localisation/useTranslation';
import type { PriceTypeEnum } from '@/backend_client';
import { type Tariff } from '@/backend_client';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';

import { useTariffInfo } from '../../data';
import { tariffRows } from '../../data/tables/tariffRows';
import { useTariffPrice } from '../useTariffPrice';
import { PricingTable } from './PricingTable';
import { DurationEnergyTariffPricingTestID, PowerLevelTariffPricingTestID } from './testIds';

const TEST_IDS: Partial<Record<PriceTypeEnum, string>> = {
  'duration+energy': DurationEnergyTariffPricingTestID.DurationEnergyPricing,
  'power levels': PowerLevelTariffPricingTestID.PowerLevelPricing,
};

/** The table of every price type that has one. */
export const TariffTable = ({
  tariff,
  canUseChargingAllowance,
}: {
  tariff: Tariff;
  canUseChargingAllowance?: boolean;
}) => {
  const { t } = useTranslation();
  const { formatTime } = useDateTimeFormat();
  const { order } = useTariffInfo(tariff.id);
  const { price } = useTariffPrice(tariff);
  const rows = tariffRows(tariff, {
    t,
    formatTime,
    order,
    canUseChargingAllowance,
    price: (amount, priceFieldFormatter) => price(amount, { priceFieldFormatter }),
  });
  return <PricingTable pricingData={rows} testID={TEST_IDS[tariff.priceType]} />;
};
