import { type ChargingSession, type PersonalChargePointEvse, PersonalTypeEnum } from '@/backend_client';
import { isBoostPlanned } from '@/features/active_session/data/rules/smartCharging';

export interface ButtonFacts {
  evse: PersonalChargePointEvse;
  session: ChargingSession;
  /** On the charger's page; the summary offers Boost alone. */
  isOnPage: boolean;
  isOwner?: boolean;
  /** The reader may no longer use the charger. */
  isTakenAway?: boolean;
  randomisedDelayEnabled?: boolean;
  /** Electricity is cheap now, or it isn't known yet whether it is. */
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

/** How a session comes to full power. One that is over can only be followed by a new one. */
export const wayToBoost = (evse: PersonalChargePointEvse, session: ChargingSession) => {
  if (evse.status === 'finishing' || session.status === 'finished') return 'newSession';
  return session.smartCharging?.enabled ? 'switchSmartChargingOff' : 'skipDelay';
};
