import { useMemo } from 'react';
import type { ViewProps } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';

import { getMaxAndAvgChargeValues } from '../chart_maths/getMaxAndAvgChargeValues';
import { ChartFrame } from '../chart_parts/ChartFrame';
import { chartLabel } from '../chart_parts/chartLabel';
import { ChargeSessionType } from './ChargeSessionType';
import { HomeChargingChart, type HomeCharging } from './HomeChargingChart';
import { NO_READINGS } from './PowerHistory';
import { powerText } from './powerText';
import { PublicChargingChart } from './PublicChargingChart';

/** Schedule, sun and boost belong to charging at home. */
interface Props extends HomeCharging, Omit<ViewProps, 'children'> {
  type?: ChargeSessionType;
}

/** The power of one charging session over time. All values are in kW. */
export const ChargeSessionChart = ({
  type = ChargeSessionType.Public,
  powerHistory = NO_READINGS,
  formattedTime,
  metrics,
  smartChargingSchedule,
  useSolar,
  boostChargeRecord,
  ...view
}: Props) => {
  const { t } = useTranslation();
  const power = { powerHistory, formattedTime, metrics };
  const { maxCharge } = useMemo(() => getMaxAndAvgChargeValues([], powerHistory), [powerHistory]);
  return (
    <ChartFrame label={chartLabel(t('session:running.power'), powerText(maxCharge, metrics), formattedTime)} {...view}>
      {(width) =>
        type === ChargeSessionType.Home ? (
          <HomeChargingChart {...power} {...{ smartChargingSchedule, useSolar, boostChargeRecord, width }} />
        ) : (
          <PublicChargingChart {...power} width={width} />
        )
      }
    </ChartFrame>
  );
};
