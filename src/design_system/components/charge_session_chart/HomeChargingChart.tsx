import { useMemo } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

import { useTheme } from '../../theme/useTheme';
import { calculateRecordXandY } from '../chart_maths/calculateRecordXandY';
import { type ChartPoint, hasValue } from '../chart_maths/ChartPoint';
import { formatTime } from '../chart_maths/formatTime';
import { getMaxAndAvgChargeValues } from '../chart_maths/getMaxAndAvgChargeValues';
import { getOutOfChargeItemsList } from '../chart_maths/getOutOfChargeItemsList';
import { placeReadings } from '../chart_maths/placeReadings';
import { reconcileChartTimeBounds } from '../chart_maths/reconcileChartTimeBounds';
import type { SmartChargingScheduleEntry } from '../chart_maths/SmartChargingScheduleEntry';
import { ChartLine } from '../chart_parts/ChartLine';
import { ChartMidSeparator } from '../chart_parts/ChartMidSeparator';
import { LabelsAxisX } from '../chart_parts/LabelsAxisX';
import { LabelsAxisY } from '../chart_parts/LabelsAxisY';
import { CurrentChargeIndicator } from './CurrentChargeIndicator';
import { NO_READINGS, type PowerHistory } from './PowerHistory';
import { powerText } from './powerText';
import { ScheduleBars } from './ScheduleBars';

export interface HomeCharging extends PowerHistory {
  smartChargingSchedule?: readonly SmartChargingScheduleEntry[];
  /** Power that is drawn outside the schedule comes from the sun. */
  useSolar?: boolean;
  /** When the boost began, with its limit. */
  boostChargeRecord?: ChartPoint;
}

/** The room of the scale. Near the chart's start, the newest value or the boost's label would cover it. */
const SCALE_WIDTH = 70;

const NO_SCHEDULE: readonly SmartChargingScheduleEntry[] = [];

export const HomeChargingChart = ({
  powerHistory = NO_READINGS,
  smartChargingSchedule = NO_SCHEDULE,
  useSolar: isSolar = false,
  boostChargeRecord,
  formattedTime,
  metrics,
  width,
}: HomeCharging & { width: number }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();

  const { schedule, power, unscheduled, maxCharge, averageCharge } = useMemo(() => {
    const aligned = reconcileChartTimeBounds(smartChargingSchedule, powerHistory);
    return {
      schedule: aligned.chargingSchedule,
      power: aligned.powerHistory,
      unscheduled: getOutOfChargeItemsList(aligned.chargingSchedule, aligned.powerHistory),
      ...getMaxAndAvgChargeValues(aligned.chargingSchedule, aligned.powerHistory),
    };
  }, [smartChargingSchedule, powerHistory]);

  const lines = useMemo(() => {
    const place = (readings: readonly ChartPoint[]) => placeReadings(readings, { width, maximum: maxCharge });
    const only = (isDrawn: (value: number) => boolean) =>
      place(unscheduled.map((point) => (hasValue(point) && isDrawn(point.value) ? point : { ...point, value: null })));
    return {
      all: place(power),
      unscheduled: only((value) => !isSolar || value <= 0),
      solar: only((value) => isSolar && value > 0),
    };
  }, [power, unscheduled, isSolar, maxCharge, width]);

  const newest = power.findLast(hasValue);
  const newestPosition = lines.all.findLast((position) => position !== null);
  const boostPosition = calculateRecordXandY({
    smartChargingSchedule: schedule,
    maxCharge,
    chartWidth: width,
    pointToCalculate: boostChargeRecord,
  });
  const line = { width, isMirrored: isRTLEnabled() };

  const marks = [newestPosition?.x, boostChargeRecord && boostPosition?.xPos].filter((x) => x !== undefined);
  const isTaken = (isThere: (x: number) => boolean) => marks.some(isThere);
  const placeOfScale = !isTaken((x) => x < SCALE_WIDTH)
    ? 'start'
    : isTaken((x) => x > width - SCALE_WIDTH)
      ? 'middle'
      : 'end';

  return (
    <>
      <ScheduleBars schedule={schedule} />
      <ChartMidSeparator />
      <LabelsAxisY
        maximum={powerText(maxCharge, metrics)}
        average={powerText(averageCharge, metrics)}
        place={placeOfScale}
      />
      <ChartLine {...line} positions={lines.all} color={theme.colorSuccess} />
      <ChartLine {...line} positions={lines.unscheduled} color={theme.colorDanger} />
      <ChartLine {...line} positions={lines.solar} color={theme.colorWarning} />
      {newest && newestPosition && (
        <>
          <CurrentChargeIndicator
            {...newestPosition}
            width={width}
            time={formatTime(newest.time)}
            value={powerText(newest.value, 'kW')}
          />
          {boostChargeRecord && boostPosition && (
            <CurrentChargeIndicator
              x={boostPosition.xPos}
              y={boostPosition.yPos}
              width={width}
              time={formatTime(boostChargeRecord.time)}
              value={t('session:start.pricing.dynamic-optimised.boost-label')}
            />
          )}
        </>
      )}
      {formattedTime && <LabelsAxisX {...formattedTime} />}
    </>
  );
};
