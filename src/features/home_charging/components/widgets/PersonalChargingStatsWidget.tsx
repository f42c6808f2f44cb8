/*
 * Shows last month's charging at home as a card: a title row that leads to the charging history,
 * then a row for the energy and one for the costs. The energy arrives as a raw figure and is
 * formatted here, while the costs arrive as finished text.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import { navigateTo } from '@/app/routes/navigateTo';
import type { LooseNumber } from '@/backend_client';
import { Item } from '@/design_system';
import { ChevronLink } from '@/shared/chevron/ChevronLink';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

import { ValueRow } from './ValueRow';
import { WidgetCard } from './WidgetCard';

interface Props {
  /**
   * Counted in kWh, but formatted after a multiplication by 1000: 12.5 goes out as 12500. Null,
   * undefined and text that isn't a number count as 0.
   */
  lastMonthEnergyKwh: LooseNumber | null | undefined;
  formattedLastMonthElectricityCost: string;
}

export const PersonalChargingStatsWidget = ({ lastMonthEnergyKwh, formattedLastMonthElectricityCost }: Props) => {
  const { t } = useTranslation();
  const { formatEnergy } = useNumberFormatters();
  return (
    <WidgetCard>
      <Item
        sharpBorder
        title={t('personalAssets:configuration.settings.title.stats')}
        rightElement={<ChevronLink title={t('session:summary.view')} onPress={() => navigateTo('ChargingHistory')} />}
      />
      <ValueRow
        label={t('personalAssets:configuration.settings.description.energy')}
        value={formatEnergy((Number(lastMonthEnergyKwh) || 0) * 1000)}
      />
      <ValueRow
        label={t('personalAssets:configuration.settings.description.costs')}
        value={formattedLastMonthElectricityCost}
      />
    </WidgetCard>
  );
};
