import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useOneAtATime } from '@/app/state/useOneAtATime';
import { userStay } from '@/app/state/userStay';
import { SessionStatusEnum, SmartChargingModeEnum, type StartSessionPayload } from '@/backend_client';
import { useToast } from '@/design_system';
import type { ChargingSessionControl } from '@/features/active_session/components/control/useChargingSession';
import type { StartWish } from '@/features/active_session/data/rules/startPayload';
import { parseDate } from '@/shared/formatting/parseDate';
import { useStableCallback } from '@/shared/stable_callback/useStableCallback';

import type { OffPeak } from '../off_peak/useOptimizedOffPeak';
import { useCrossOperatorConsentTerms } from '../other_operator/useCrossOperatorConsentTerms';
import type { Charger } from '../screen/Charger';
import { useLookBeforeStart } from '../screen/useLookBeforeStart';

/** The three kinds of start; while one is under way, none begins. */
export const useStartPresses = (
  charger: Charger,
  control: ChargingSessionControl,
  /** The other operator whose EVSE it is. */
  hostId: number | undefined,
  paymentId: StartSessionPayload['paymentMethodId'],
) => {
  const { t } = useTranslation();
  const { evse, tariff } = charger;
  const { showErrorToast } = useToast();
  const { loading, consentOperatorTerms } = useCrossOperatorConsentTerms();
  const navigation = useAppNavigation();
  const oneAtATime = useOneAtATime();
  const [isOptimised, setOptimised] = useState(false);
  const { look, isLooking, seenPrice } = useLookBeforeStart(charger);
  const status = control.activeSession?.status;
  const isBusy =
    loading ||
    isLooking ||
    control.isLoadingStartSession ||
    status === SessionStatusEnum.Starting ||
    status === SessionStatusEnum.Unknown;

  const namedPayer = useStableCallback(() => paymentId);

  /** False when the user has to decide anew, or to try again. */
  const isAsShown = async (): Promise<boolean> => {
    const verdict = await look(paymentId);
    if (verdict === 'unread') showErrorToast(t('session:start.failure'));
    // A new method may have taken the place of one that is as it was.
    return verdict === 'same' && namedPayer() === paymentId && navigation.isFocused();
  };

  const start = (wish: Omit<StartWish, 'evseId'>) =>
    oneAtATime(async () => {
      if (isBusy) return;
      setOptimised(wish.smartChargingMode !== undefined);
      // Its terms may take minutes to read.
      if (hostId && !wish.offPeakPayload && !(await consentOperatorTerms(hostId))) return;
      if (!(await isAsShown())) return;
      const isSameUser = userStay.sameUser();
      const currencyCode = tariff?.currencyCode;
      const isStarted = await control.handleStartSession({ ...wish, evseId: evse.id, currencyCode });
      if (navigation.isFocused()) return;
      // A refusal that nobody is here to read is not to show at the next charger. But who has gone on takes the car to charge.
      control.resetStartSession();
      if (!isStarted && isSameUser()) showErrorToast(t('session:start.failure'));
    });

  return {
    isBusy,
    seenPrice,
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
