import { useTranslation } from '@/app/localisation/useTranslation';
import type { TariffId } from '@/backend_client';
import { useTariffPrice } from '@/features/tariffs/components/useTariffPrice';
import { useTariffInfo } from '@/features/tariffs/data/record/useTariffInfo';

import { shortPriceOf } from '../../data/shortPriceOf';

/** An EVSE's price in a few words; empty while it isn't known. */
export const useEVSEPrice = (tariffId: TariffId | null): string => {
  const { t } = useTranslation();
  const { tariff } = useTariffInfo(tariffId);
  const { price, currency } = useTariffPrice(tariff);
  if (!tariffId) return t('location:price.free');
  return tariff
    ? shortPriceOf(tariff, currency && ((amount) => price(amount, { arePricesTaxInclusive: true })), t)
    : '';
};
