import { useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { PowerSample } from '@/backend_client';
import { ChargeSessionChart } from '@/design_system';
import { parsePowerHistory } from '@/features/active_session/data/rules/parsePowerHistory';
import { useChartTime } from '@/shared/operator_formats/useChartTime';

interface Props {
  powerHistory: readonly PowerSample[] | undefined;
  style?: StyleProp<ViewStyle>;
}

export const PowerHistoryChart = ({ powerHistory, style }: Props) => {
  const { t } = useTranslation();
  const points = useMemo(() => parsePowerHistory(powerHistory ?? []), [powerHistory]);
  const formattedTime = useChartTime(points);
  if (points.length === 0) return null;
  return (
    <ChargeSessionChart
      powerHistory={points}
      formattedTime={formattedTime}
      metrics={t('units:kw-static')}
      style={style}
    />
  );
};
