import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { SessionStatusEnum, SmartChargingModeEnum } from '@/backend_client';
import { useToast } from '@/design_system';
import type { ChargingSessionControl } from '@/features/active_session/components/control/useChargingSession';
import type { PayingMethod, StartWish } from '@/features/active_session/data/rules/startPayload';
import { parseDate } from '@/shared/formatting/parseDate';
import { useVisit } from '@/shared/visit/useVisit';

import type { OffPeak } from '../off_peak/useOptimizedOffPeak';
import { useCrossOperatorConsentTerms } from '../other_operator/useCrossOperatorConsentTerms';
import type { Charger } from '../screen/Charger';
import { useLookBeforeStart } from '../screen/useLookBeforeStart';

/**
 * The three kinds of start; while one is under way, none begins. Once the session runs, `useHandOverToSession` leads on to
 * it.
 */
export const useStartPresses = (
  charger: Charger,
  control: ChargingSessionControl,
  /** The other operator whose EVSE it is. */
  hostId: number | undefined,
  method: PayingMethod,
) => {
  const { t } = useTranslation();
  const { evse, tariff } = charger;
  const { showErrorToast } = useToast();
  const consentOperatorTerms = useCrossOperatorConsentTerms();
  const { act, isActing } = useVisit('start');
  const [isOptimised, setOptimised] = useState(false);
  const { isPriceAsSeen, newPrice } = useLookBeforeStart(charger);
  const status = control.activeSession?.status;
  const isBusy =
    isActing ||
    control.isLoadingStartSession ||
    status === SessionStatusEnum.Starting ||
    status === SessionStatusEnum.Unknown;

  const start = (wish: Omit<StartWish, 'evseId'>) =>
    act(async (visit) => {
      if (isBusy) return;
      setOptimised(wish.smartChargingMode !== undefined);
      // Its terms may take minutes to read.
      if (hostId && !wish.offPeakPayload && !(await consentOperatorTerms(hostId, visit))) return;
      if (!(await isPriceAsSeen(visit))) return;
      const currencyCode = tariff?.currencyCode;
      const isStarted = await control.handleStartSession({ ...wish, evseId: evse.id, currencyCode }, method);
      if (visit.isHere()) return;
      // A refusal that nobody is here to read is not to show at the next charger. But who has gone on takes the car to charge.
      control.resetStartSession();
      if (!isStarted) showErrorToast(t('session:start.failure'));
    });

  return {
    isBusy,
    newPrice,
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
