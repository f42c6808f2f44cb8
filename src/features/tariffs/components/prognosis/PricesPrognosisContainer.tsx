import { PriceTypeEnum } from '@/backend_client';

import { EnergyTOUPrognosis } from './EnergyTOUPrognosis';
import type { PrognosisTariff } from './PrognosisTariff';
import { StandardTODPrognosis } from './StandardTODPrognosis';

export const PricesPrognosisContainer = (tariff: PrognosisTariff) => {
  if (tariff.priceType === PriceTypeEnum.EnergyTou) return <EnergyTOUPrognosis {...tariff} />;
  return tariff.priceType === PriceTypeEnum.StandardTod && <StandardTODPrognosis {...tariff} />;
};
