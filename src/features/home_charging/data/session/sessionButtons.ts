import { type ChargingSession, type PersonalChargePointEvse, PersonalTypeEnum } from '@/backend_client';
import { isBoostPlanned } from '@/features/active_session/data/rules/smartCharging';

export interface ButtonFacts {
  evse: PersonalChargePointEvse;
  session: ChargingSession;
  /** Whether the buttons are on the charger's page; in the summary there is only Boost. */
  isOnPage: boolean;
  isOwner?: boolean;
  /** Set when the user may no longer use the charger. */
  isTakenAway?: boolean;
  randomisedDelayEnabled?: boolean;
  /** Whether electricity is cheap now, or its price isn't known yet. */
  mayBeOffPeak: boolean;
  isBoostAttempted: boolean;
  isBoostBusy: boolean;
  isStopRequested: boolean;
}

/** Which of its buttons a home session shows. */
export const sessionButtons = ({ evse, session, isOnPage, ...facts }: ButtonFacts) => {
  const isOptimised = evse.tariff?.type === PersonalTypeEnum.OptimisedDynamicPricing;
  const isSmart = Boolean(session.smartCharging?.enabled);
  const isFinished = session.status === 'finished';
  const wouldGain = (isSmart && !(isOptimised && facts.mayBeOffPeak)) || Boolean(facts.randomisedDelayEnabled);
  const isSteerable =
    isOnPage && !isFinished && !facts.isBoostBusy && !facts.isStopRequested && session.status !== 'stopping';
  return {
    boost: !facts.isTakenAway && !isBoostPlanned(session) && (isFinished ? !isOptimised : wouldGain),
    schedule:
      isSteerable && !facts.isTakenAway && Boolean(facts.isOwner) && isSmart && !isOptimised && !facts.isBoostAttempted,
    stop: isSteerable,
  };
};

/** How to bring a session to full power. If it is over, only a new one can charge. */
export const wayToBoost = (evse: PersonalChargePointEvse, session: ChargingSession) => {
  if (evse.status === 'finishing' || session.status === 'finished') return 'newSession';
  return session.smartCharging?.enabled ? 'switchSmartChargingOff' : 'skipDelay';
};
