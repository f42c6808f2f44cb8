import type { ViewProps } from 'react-native';

import { ChartFrame } from '../chart_parts/ChartFrame';
import { ChargeSessionType } from './ChargeSessionType';
import { HomeChargingChart, type HomeCharging } from './HomeChargingChart';
import { PublicChargingChart } from './PublicChargingChart';

/** Schedule, sun and boost belong to charging at home. */
interface Props extends HomeCharging, Omit<ViewProps, 'children'> {
  type?: ChargeSessionType;
}

/** The power of one charging session over time. All values are in kW. */
export const ChargeSessionChart = ({
  type = ChargeSessionType.Public,
  powerHistory,
  formattedTime,
  metrics,
  smartChargingSchedule,
  useSolar,
  boostChargeRecord,
  ...view
}: Props) => {
  const power = { powerHistory, formattedTime, metrics };
  return (
    <ChartFrame {...view}>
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
