import { useMemo } from 'react';

import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

import { useTheme } from '../../theme/useTheme';
import { getMaxAndAvgChargeValues } from '../chart_maths/getMaxAndAvgChargeValues';
import { placeReadings } from '../chart_maths/placeReadings';
import { ChartMidSeparator } from '../chart_parts/ChartMidSeparator';
import { LabelsAxisX } from '../chart_parts/LabelsAxisX';
import { LabelsAxisY } from '../chart_parts/LabelsAxisY';
import { LineWithEnds } from '../chart_parts/LineWithEnds';
import { NO_READINGS, type PowerHistory } from './PowerHistory';
import { powerText } from './powerText';

export const PublicChargingChart = ({
  powerHistory = NO_READINGS,
  formattedTime,
  metrics,
  width,
}: PowerHistory & { width: number }) => {
  const { theme } = useTheme();
  const { maxCharge, averageCharge } = useMemo(() => getMaxAndAvgChargeValues([], powerHistory), [powerHistory]);
  const positions = useMemo(
    () => placeReadings(powerHistory, { width, maximum: maxCharge }),
    [powerHistory, width, maxCharge],
  );
  return (
    <>
      <LabelsAxisY maximum={powerText(maxCharge, metrics)} average={powerText(averageCharge, metrics)} />
      <ChartMidSeparator />
      <LineWithEnds positions={positions} width={width} color={theme.colorSuccess} isMirrored={isRTLEnabled()} />
      {formattedTime && <LabelsAxisX {...formattedTime} />}
    </>
  );
};
