/*
 * Turns a home session into the props of its chart. The raw power history is used twice: homeChart
 * takes it together with the schedule and the session's times, and parsePowerHistory makes the
 * plotted history from it.
 */
import { useMemo } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargingSession } from '@/backend_client';
import { ChargeSessionChart } from '@/design_system';
import { ChargeSessionType } from '@/design_system/components/charge_session_chart/ChargeSessionType';
import { parsePowerHistory } from '@/features/active_session/data/rules/parsePowerHistory';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';

import { homeChart } from '../../data/session/homeChart';

/** The power of a home session over its schedule. Renders nothing without a schedule. */
export const PersonalChargingChart = ({ session }: { session: ChargingSession }) => {
  const { t } = useTranslation();
  const { formatTime } = useDateTimeFormat();
  const { smartChargingSchedule, powerStats, startedAt: sessionStart, stoppedAt: sessionEnd } = session;
  // Works the chart out again only when one of its inputs changes, not at each render. It has to
  // stand before the early return below, since hooks must run in the same order every time.
  const chart = useMemo(() => {
    if (!smartChargingSchedule) return undefined;
    // A session without power figures still gets its schedule drawn, over an empty history.
    const powerHistory = powerStats?.history ?? [];
    // The parsed history comes after the spread, so it wins over a field of that name from
    // homeChart.
    return {
      ...homeChart({ smartChargingSchedule, powerHistory, sessionStart, sessionEnd }, formatTime),
      powerHistory: parsePowerHistory(powerHistory),
    };
  }, [smartChargingSchedule, powerStats, sessionStart, sessionEnd, formatTime]);
  if (!chart) return null;
  return (
    <ChargeSessionChart
      {...chart}
      type={ChargeSessionType.Home}
      metrics={t('units:kw-static')}
      useSolar={session.smartCharging?.use_solar}
    />
  );
};
