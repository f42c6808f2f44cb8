import { useTranslation } from '@/app/localisation/useTranslation';
import { type PersonalTariff, PersonalTypeEnum } from '@/backend_client';
import { useDualPriceFormatter } from '@/shared/operator_formats/useDualPriceFormatter';

import { personalTariffRows } from '../../data/prices/personalTariffRows';

/** Returns the function that lists what charging at home costs, one line for each price. */
export const useHomePriceLines = () => {
  const { t } = useTranslation();
  const { formatDualCurrencyPrice } = useDualPriceFormatter();

  return (tariff: PersonalTariff): string[] => {
    const { type, pricing, currencyId, operatorCountry } = tariff;
    const write = (amount: unknown) =>
      formatDualCurrencyPrice({ amount: Number(amount ?? 0), currencyId, operatorCountry });
    // These two prices aren't in the table: the page shows them elsewhere.
    const optimised = [
      {
        header: t('personalAssets:configuration.schedule.off-peak-fee-per-kWh'),
        text: write(pricing.priceForEnergyWhenOptimized),
      },
      { header: t('personalAssets:configuration.schedule.boost-fee-per-kWh'), text: write(pricing.pricePerKwh) },
    ];
    const rows = [
      ...(type === PersonalTypeEnum.OptimisedDynamicPricing ? optimised : []),
      ...personalTariffRows(tariff, { t, hasAllowance: false, price: write }),
    ];
    return rows.map(({ header, text }) => [header, text].filter(Boolean).join(' '));
  };
};
