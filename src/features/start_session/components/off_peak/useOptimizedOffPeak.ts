import { useState } from 'react';

import { useGetTariffOffPeakSettingsQuery } from '@/features/tariffs/data/TariffsEndpoints';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

import { defaultChargeByTime, offPeakPlan } from '../../data/off_peak/offPeakPlan';
import { smartStartOf } from '../../data/screen/startRules';
import type { Charger } from '../screen/Charger';

/** By when and how much the driver wants to charge; `undefined` where there are no cheap hours to wait for. */
export const useOptimizedOffPeak = ({ evse, tariff }: Charger) => {
  const skip = smartStartOf(evse, tariff) !== 'offPeak';
  const { currentData: maxPower, isError } = useGetTariffOffPeakSettingsQuery(evse.id, { skip });
  const [wish, setWish] = useState<{ chargeByTime?: Date; targetCharge?: number }>({});
  useFocusCallbacks({ onBlur: () => setWish({}) });
  if (skip || !tariff) return undefined;

  const chargeByTime = wish.chargeByTime ?? defaultChargeByTime(tariff);
  const power = isError ? evse.maxPower / 1000 : Number(maxPower ?? 1);
  return {
    tariff,
    chargeByTime,
    ...offPeakPlan(tariff, { ...wish, chargeByTime, power }),
    /** A new time drops the chosen amount, which fitted the former time. */
    handleChargeByTime: (time: Date) => setWish({ chargeByTime: time }),
    handleTargetCharge: (targetCharge: number) => setWish({ chargeByTime, targetCharge }),
  };
};

export type OffPeak = NonNullable<ReturnType<typeof useOptimizedOffPeak>>;
