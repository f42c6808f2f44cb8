import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Checkbox, Typography, useTheme } from '@/design_system';
import { useSettings } from '@/features/operator_settings/data/useSettings';

import { SelectPeriod } from './SelectPeriod';
import { StatsForPeriod } from './StatsForPeriod';
import type { ChargingHistory } from './useChargingHistory';

export const Header = ({ history }: { history: ChargingHistory }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const hasHomeCharging = Boolean(useSettings().features?.personalCharging?.isEnabled);
  const { filter, setFilter } = history;
  return (
    <View style={{ gap: theme.spacingS, marginBottom: theme.spacingS }}>
      <SelectPeriod value={history.period} onChoose={history.choosePeriod} onCustomRange={history.applyRange} />
      <StatsForPeriod range={history.range} hasHomeCharging={hasHomeCharging} />
      <Typography type="h1" heading={2}>
        {t('sessions-history:title')}
      </Typography>
      {hasHomeCharging && (
        <View style={{ flexDirection: 'row', gap: theme.spacingS }}>
          <Checkbox
            label={t('sessions-history:home-sessions')}
            checked={filter.showHome}
            onPress={(showHome) => setFilter({ ...filter, showHome })}
            style={{ flex: 1 }}
          />
          <Checkbox
            label={t('sessions-history:public-sessions')}
            checked={filter.showPublic}
            onPress={(showPublic) => setFilter({ ...filter, showPublic })}
            style={{ flex: 1 }}
          />
        </View>
      )}
    </View>
  );
};
