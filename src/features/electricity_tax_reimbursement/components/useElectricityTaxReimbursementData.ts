import { useSettings } from '@/features/operator_settings/data/useSettings';
import { DualPriceFormatTypeEnum } from '@/shared/formatting/dualPriceFormatters';
import { useDualCurrencyExchangeRate } from '@/shared/operator_formats/useDualCurrencyExchangeRate';
import { useDualPriceFormatter } from '@/shared/operator_formats/useDualPriceFormatter';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

import { useGetCurrentReimbursementQuery } from '../data/ElectricityTaxReimbursementEndpoints';

/** What the operator pays back for the current period, as texts. */
export const useElectricityTaxReimbursementData = () => {
  const isReimbursementsEnabled = Boolean(useSettings().features?.electricityTaxReimbursement?.isEnabled);
  const { currentData: current } = useGetCurrentReimbursementQuery(undefined, { skip: !isReimbursementsEnabled });
  const origin = {
    currencyId: current && Number(current.currency_id),
    operatorCountry: current?.operatorCountry,
  };
  const { formatDualCurrencyPrice } = useDualPriceFormatter();
  const { formatEnergy, formatNumber } = useNumberFormatters();
  const { shouldShowDualCurrencyExchangeRate } = useDualCurrencyExchangeRate(origin);
  if (!isReimbursementsEnabled) return { isReimbursementsEnabled };

  const price = (amount: number | string | undefined) =>
    formatDualCurrencyPrice({
      amount: Number(amount),
      ...origin,
      options: { formatType: DualPriceFormatTypeEnum.Stacked },
    });
  return {
    isReimbursementsEnabled,
    formattedTotalAmount: price(current?.total_amount),
    formattedDate: current?.period_display_name ?? '',
    periodType: current?.period_type ?? '',
    formattedTotalEnergy: formatEnergy(current?.total_energy ?? 0),
    formattedTaxPercent: formatNumber(Number(current?.tax_percent ?? 0)),
    formattedRate: price(current?.rate),
    shouldShowDualCurrencyExchangeRate,
  };
};
