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
 * The three kinds of start, of which only one runs at a time. Once the session charges, `useHandOverToSession` opens
 * it.
 */
export const useStartPresses = (
  charger: Charger,
  control: ChargingSessionControl,
  /** The operator of the EVSE, if that is another than the user's. */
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
      // Before the price is checked, as reading the terms may take minutes.
      if (hostId && !wish.offPeakPayload && !(await consentOperatorTerms(hostId, visit))) return;
      if (!(await isPriceAsSeen(visit))) return;
      const currencyCode = tariff?.currencyCode;
      const isStarted = await control.handleStartSession({ ...wish, evseId: evse.id, currencyCode }, method);
      if (visit.isHere()) return;
      // The start is sent even if the driver has left. Its refusal then shows in a toast, not at the next charger.
      control.resetStartSession();
      if (!isStarted) showErrorToast(t('session:start.failure'));
    });

  return {
    isBusy,
    newPrice,
    /** Whether the start in cheap hours was pressed: that button then shows the progress. */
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
