import { useState } from 'react';

import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useOneAtATime } from '@/app/state/useOneAtATime';
import { SessionStatusEnum, SmartChargingModeEnum } from '@/backend_client';
import type { ChargingSessionControl } from '@/features/active_session/components/control/useChargingSession';
import type { StartWish } from '@/features/active_session/data';
import { parseDate } from '@/shared/formatting/parseDate';

import type { OffPeak } from '../off_peak/useOptimizedOffPeak';
import { useCrossOperatorConsentTerms } from '../other_operator/useCrossOperatorConsentTerms';
import type { Charger } from '../screen/Charger';

/** The three kinds of start; while one is under way, none begins. */
export const useStartPresses = (
  { evse, tariff }: Charger,
  control: ChargingSessionControl,
  /** The other operator whose EVSE it is. */
  hostId: number | undefined,
) => {
  const { loading, consentOperatorTerms } = useCrossOperatorConsentTerms();
  const navigation = useAppNavigation();
  const oneAtATime = useOneAtATime();
  const [isOptimised, setOptimised] = useState(false);
  const status = control.activeSession?.status;
  const isBusy =
    loading ||
    control.isLoadingStartSession ||
    status === SessionStatusEnum.Starting ||
    status === SessionStatusEnum.Unknown;

  const start = (wish: Omit<StartWish, 'evseId'>) =>
    oneAtATime(async () => {
      if (isBusy) return;
      setOptimised(wish.smartChargingMode !== undefined);
      if (hostId && !wish.offPeakPayload && !(await consentOperatorTerms(hostId))) return;
      await control.handleStartSession({ ...wish, evseId: evse.id, currencyCode: tariff?.currencyCode });
      // A refusal that nobody is here to read is not to show at the next charger.
      if (!navigation.isFocused()) control.resetStartSession();
    });

  return {
    isBusy,
    /** Which of the buttons is to show that it waits. */
    isOptimised,
    startPlain: () => start({}),
    startOptimised: () => start({ smartChargingMode: SmartChargingModeEnum.OptimisedDynamicPricing }),
    startOffPeak: ({ targetCharge, chargeByTime }: OffPeak) =>
      start({
        smartChargingMode: SmartChargingModeEnum.OptimisedOffPeakDynamicPricing,
        offPeakPayload: { top_up_kwh: targetCharge, charge_by_time: parseDate(chargeByTime, 'HH:mm') },
      }),
  };
};
