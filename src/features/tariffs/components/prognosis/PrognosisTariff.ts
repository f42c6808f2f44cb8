import type { PriceTypeEnum } from '@/backend_client';
import { type CountryCode, type CurrencyId, type EvseId, type TariffId } from '@/backend_client';

/** Whose prices a prognosis shows: a public EVSE's, or those of a charger at home. */
export interface PrognosisTariff {
  evseId: EvseId;
  evseTariffId: TariffId;
  priceType: PriceTypeEnum;
  currencyId?: CurrencyId;
  operatorCountry?: CountryCode;
}
