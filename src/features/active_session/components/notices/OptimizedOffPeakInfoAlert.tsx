import { useTranslation } from '@/app/localisation/useTranslation';
import type { TariffId } from '@/backend_client';
import { useTariffInfo } from '@/features/tariffs/data/record/useTariffInfo';

import { type OffPeakFacts, offPeakNotice } from '../../data/rules/offPeakNotice';
import { OptimizedAlert } from './OptimizedAlert';

export const OptimizedOffPeakInfoAlert = ({ tariffId, ...facts }: OffPeakFacts & { tariffId?: TariffId | null }) => {
  const { t } = useTranslation();
  const notice = offPeakNotice(facts, useTariffInfo(tariffId).tariff, t);
  return notice ? <OptimizedAlert {...notice} /> : null;
};
