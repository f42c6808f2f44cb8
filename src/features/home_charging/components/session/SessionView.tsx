/*
 * Stacks the chart, the state, the figures and the buttons of one session, and keeps no state of
 * its own. A cost of electricity is awaited only if the session names a currency for it and the
 * charger's track_electricity_cost isn't empty.
 */
import type { ChargingSession, PersonalChargePointEvse } from '@/backend_client';

import type { HomeCharger } from '../../data/homeChargerRules';
import { ChargingInfo } from './ChargingInfo';
import { OngoingSessionActionButtons } from './OngoingSessionActionButtons';
import { PersonalChargingChart } from './PersonalChargingChart';
import { SessionStatisticLabels } from './SessionStatisticLabels';

interface Props {
  charger: HomeCharger;
  evse: PersonalChargePointEvse;
  /**
   * ChargingInfo reads the session from evse instead, so both must be the same one for the page to
   * agree with itself.
   */
  session: ChargingSession;
}

/** The driver's own session, on the page of its charger. */
export const SessionView = ({ charger, evse, session }: Props) => (
  <>
    <PersonalChargingChart session={session} />
    <ChargingInfo
      evse={evse}
      isKeepAwakeEnabled={charger.enable_keep_awake}
      randomisedDelayEnabled={charger.randomised_delay_enabled}
    />
    <SessionStatisticLabels
      session={session}
      hasTariff={Boolean(evse.tariff)}
      awaitsCost={Boolean(session.electricityCostCurrencyId && charger.track_electricity_cost?.length)}
    />
    <OngoingSessionActionButtons charger={charger} evse={evse} session={session} />
  </>
);
