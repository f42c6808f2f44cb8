import { useTranslation } from '@/app/localisation/useTranslation';
import type { PersonalTariff } from '@/backend_client';
import { useToast } from '@/design_system';
import { useSessionPrice } from '@/features/active_session/components/useSessionPrice';
import { useStableCallback } from '@/shared/stable_callback/useStableCallback';

import { personalTariffRows } from '../../data/prices/personalTariffRows';

/** Says what charging at home costs by now: its table may be out of view. */
export const useTellNewPrice = (tariff: PersonalTariff | null | undefined) => {
  const { t } = useTranslation();
  const { showWarningToast } = useToast();
  const write = useSessionPrice(tariff);
  return useStableCallback(() => {
    if (!tariff) return;
    const price = (amount: number, additionalText?: string) => write(amount, { additionalText });
    const rows = personalTariffRows(tariff, { t, hasAllowance: false, price });
    const lines = rows.map(({ header, text }) => [header, text].filter(Boolean).join(' '));
    showWarningToast([t('personal-charging:pricing.title'), ...lines].join('\n'));
  });
};
