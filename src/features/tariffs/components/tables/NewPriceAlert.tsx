import { useTranslation } from '@/app/localisation/useTranslation';
import type { Tariff } from '@/backend_client';
import { Alert } from '@/design_system';

import type { PricingRow } from '../../data/tables/PricingRow';
import { useTariffRows } from './useTariffRows';

/** A row with lines of its own is their heading. */
const written = (rows: PricingRow[]): string[] =>
  rows.flatMap(({ heading, label, header, text, lines }) => [
    ...(text ? [[heading, label, header, text].filter(Boolean).join(' ')] : []),
    ...written(lines ?? []),
  ]);

/** What of a tariff isn't as the user has seen it. */
export const NewPriceAlert = ({ seen, tariff }: { seen: Tariff; tariff: Tariff }) => {
  const { t } = useTranslation();
  const known = written(useTariffRows(seen));
  const news = written(useTariffRows(tariff)).filter((row) => !known.includes(row));
  if (news.length === 0) return null;
  return <Alert type="warning" title={t('session:start.pricing.title')} message={news.join('\n')} />;
};
