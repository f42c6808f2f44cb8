import type { PriceTypeEnum } from '@/backend_client';
import { type Tariff } from '@/backend_client';

import { PricingTable } from './PricingTable';
import { DurationEnergyTariffPricingTestID, PowerLevelTariffPricingTestID } from './testIds';
import { useTariffRows } from './useTariffRows';

const TEST_IDS: Partial<Record<PriceTypeEnum, string>> = {
  'duration+energy': DurationEnergyTariffPricingTestID.DurationEnergyPricing,
  'power levels': PowerLevelTariffPricingTestID.PowerLevelPricing,
};

interface Props {
  tariff: Tariff;
  canUseChargingAllowance?: boolean;
}

/** A tariff's table of prices, if its price type has one. */
export const TariffTable = ({ tariff, canUseChargingAllowance }: Props) => (
  <PricingTable pricingData={useTariffRows(tariff, canUseChargingAllowance)} testID={TEST_IDS[tariff.priceType]} />
);
