import { useCallback } from 'react';

import { useAppSelector } from '@/app/state/hooks';
import type { Tariff, TariffId, TariffOrdering } from '@/backend_client';
import { selectTariffs } from '@/features/locations/data/record/locationsSlice';
import { usePaymentSettings } from '@/features/operator_settings/data/usePaymentSettings';
import { openURL } from '@/platform/links/openURL';

import { getTariff } from './tariffRecord';

export interface TariffInfo {
  tariff?: Tariff;
  /** The operator's order of the rows in the price table. */
  order?: TariffOrdering['components'];
  /** Whether the operator has more to say about the tariff. */
  hasTariffInfo: boolean;
  /** Opens the operator's web page about the tariff. */
  navigateToExternalPage: () => void;
}

export const useTariffInfo = (tariffId: TariffId | null | undefined): TariffInfo => {
  const tariff = getTariff(tariffId, useAppSelector(selectTariffs));
  const settings = usePaymentSettings();
  const address = tariff?.learnMoreUrl;
  const navigateToExternalPage = useCallback(() => {
    if (address) openURL(address).catch((error: unknown) => console.warn('A tariff’s page could not be opened', error));
  }, [address]);
  return {
    tariff,
    order: tariff && settings?.tariffsOrdering?.find(({ tariffType }) => tariffType === tariff.priceType)?.components,
    hasTariffInfo: Boolean(tariff?.additionalInformation || address),
    navigateToExternalPage,
  };
};
