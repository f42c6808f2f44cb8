/*
 * Turns a session's power readings into chart points and passes them on with time labels made from
 * the same points.
 */
import { useMemo, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { DateTime, PowerSample } from '@/backend_client';
import { ChargeSessionChart } from '@/design_system';
import { useChartTime } from '@/shared/operator_formats/useChartTime';

import { parsePowerHistory } from '../../data/rules/parsePowerHistory';

interface Props {
  powerHistory: readonly PowerSample[] | undefined;
  /** Where the time axis begins while there are no readings. */
  sessionStart?: DateTime | null;
  style?: StyleProp<ViewStyle>;
}

/** A session's power over time. */
export const OptimizedOffPeakTariffChart = ({ powerHistory, sessionStart, style }: Props) => {
  const { t } = useTranslation();
  // Kept from the first render: a new time at each render would change start and defeat the memo
  // below.
  const [openedAt] = useState(() => new Date().toISOString());
  const start = sessionStart ?? openedAt;
  // An empty list is treated like a missing one: a single reading of 0 at the start takes its
  // place.
  const points = useMemo(
    () => parsePowerHistory(powerHistory?.length ? powerHistory : [{ timestamp: start, value: 0 }]),
    [powerHistory, start],
  );
  const formattedTime = useChartTime(points);
  return <ChargeSessionChart powerHistory={points} metrics={t('units:kw-static')} {...{ formattedTime, style }} />;
};
