/*
 * Gives a callback that puts a tariff's prices into one warning toast, a title followed by a line
 * per price. The lines come from personalTariffRows, and for optimised dynamic pricing two more go
 * before them. One formatter, from useSessionPrice, writes the amounts of both groups.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import { type PersonalTariff, PersonalTypeEnum } from '@/backend_client';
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
    // Until there is a tariff the callback does nothing, so a caller may hold it from the first
    // render.
    if (!tariff) return;
    const { type, pricing } = tariff;
    // On the page these two stand apart from the table.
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
    // Dropping empty parts before joining keeps a stray space off a row that has only a header or
    // only a text.
    const lines = rows.map(({ header, text }) => [header, text].filter(Boolean).join(' '));
    showWarningToast([t('personal-charging:pricing.title'), ...lines].join('\n'));
  });
};
