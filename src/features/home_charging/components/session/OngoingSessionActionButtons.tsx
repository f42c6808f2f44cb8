/*
 * Offers boost, schedule and stop for the driver's own session. This component gathers what is
 * known of the charger, session, prices and requests, and sessionButtons decides from it which
 * buttons show. Each action lives elsewhere: boost and stop in their hooks, the schedule on a
 * screen of its own.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import { navigateTo } from '@/app/routes/navigateTo';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import type { ChargingSession, PersonalChargePointEvse } from '@/backend_client';
import { Button } from '@/design_system';

import type { HomeCharger } from '../../data/homeChargerRules';
import { isOffPeakPeriod } from '../../data/prices/timePeriods';
import { sessionButtons } from '../../data/session/sessionButtons';
import { useOptimisedPricePeriods } from '../useOptimisedPricePeriods';
import { useBoost } from './useBoost';
import { useIsStopRequested, useStopHomeSession } from './useStopHomeSession';

interface Props {
  charger: HomeCharger;
  evse: PersonalChargePointEvse;
  session: ChargingSession;
  /** Set in the summary, where only Boost shows, which leads back to the charger. */
  shouldStartNewSession?: boolean;
}

export const OngoingSessionActionButtons = ({ charger, evse, session, shouldStartNewSession }: Props) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // Runs even where the stop button is hidden. Besides sending the request, the hook watches for a
  // stop that had no effect, and forgets the request when this component goes away.
  const stop = useStopHomeSession(session);
  // The callback runs after a successful boost, and only if the user is still here. The two flags
  // in boosting differ: isBoostBusy ends with the request, while isBoostAttempted stays true after
  // a success and keeps the button disabled.
  const { boost, ...boosting } = useBoost(
    evse,
    session,
    shouldStartNewSession ? () => navigateTo('PersonalCharging') : undefined,
  );
  const prices = useOptimisedPricePeriods(evse.id, evse.tariff);
  // While the prices load, mayBeOffPeak is true: an unknown period counts as possibly off-peak.
  // The hook call inside this object is no conditional call, as the object is built at each
  // render.
  const shown = sessionButtons({
    evse,
    session,
    ...boosting,
    isOnPage: !shouldStartNewSession,
    isOwner: charger.isOwner,
    isTakenAway: charger.isTakenAway,
    randomisedDelayEnabled: charger.randomised_delay_enabled,
    mayBeOffPeak: prices.isLoading || isOffPeakPeriod(prices.pricePeriods, prices.thresholdPrice),
    isStopRequested: useIsStopRequested(session.id),
  });

  return (
    <>
      <Button
        hidden={!shown.boost}
        aria-label="Boost charge button is enabled"
        leftIcon="battery-charging"
        disabled={boosting.isBoostAttempted}
        isLoading={boosting.isBoostBusy}
        onPress={boost}
      >
        {t('personalAssets:action-buttons.boost')}
      </Button>
      <Button
        hidden={!shown.schedule}
        aria-label="Schedule change button is enabled"
        leftIcon="chart-line-up"
        onPress={() =>
          navigation.navigate('PersonalChargingSMARTConfiguration', {
            personalChargerId: charger.id,
            sessionId: session.id,
          })
        }
      >
        {t('personalAssets:action-buttons.schedule')}
      </Button>
      <Button
        hidden={!shown.stop}
        aria-label="Stop charging button is enabled"
        type="secondary"
        leftIcon="stop-circle"
        onPress={stop}
      >
        {t('personalAssets:action-buttons.stop')}
      </Button>
    </>
  );
};
