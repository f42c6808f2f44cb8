import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { Tariff } from '@/backend_client';
import { Alert } from '@/design_system';

import { usePriceLines } from './usePriceLines';

interface Props {
  /** Without one, charging is free. */
  seen: Tariff | undefined;
  tariff: Tariff | undefined;
  /** Charging costs something, though the backend may not tell what. */
  isPriced?: boolean;
}

/** What of a tariff isn't as the user has seen it; all of it where that can't be told, so that no press goes unheard. */
export const NewPriceAlert = ({ seen, tariff, isPriced }: Props) => {
  const { t } = useTranslation();
  const known = usePriceLines(seen);
  const lines = usePriceLines(tariff);
  if (copyWithStructuralSharing(seen, tariff) === seen) return null;
  const news = lines.filter((line) => !known.includes(line));
  const price = (news.length > 0 ? news : lines).join('\n');
  return (
    <Alert
      type="warning"
      title={t('session:start.pricing.title')}
      message={!tariff && isPriced ? t('session:start.pricing-based-simple-text') : price || undefined}
    />
  );
};
