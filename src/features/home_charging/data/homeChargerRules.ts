import type { ChargingSession, PersonalChargePoint, PersonalChargePointEvse } from '@/backend_client';
import { isSessionStoppingOrOver, isSessionUnderWay } from '@/features/active_session/data/ongoing/sessionStage';

import type { PersonalChargingState } from './personalChargingSlice';

export interface HomeCharger extends PersonalChargePoint {
  /** Set when the user may no longer use the charger, but their car still charges there and has to be stopped. */
  isTakenAway?: true;
}

/** Whether the user has started the session themselves: a charger's owner also sees the sessions of members. */
export const isOwnHomeSession = ({ isOwner }: Pick<ChargingSession, 'isOwner'>): boolean => Boolean(isOwner ?? true);

/** Whether the session charges, or is still to begin: starting again would make a second one. */
export const isYetToStop = (session: Pick<ChargingSession, 'status'>): boolean => !isSessionStoppingOrOver(session);

export const hasOwnRunningSession = ({ evses: [evse] }: PersonalChargePoint): boolean =>
  Boolean(evse?.session && isSessionUnderWay(evse.session) && isOwnHomeSession(evse.session));

/** Whether anybody uses the charger, which can't be removed meanwhile. */
export const isInUse = ({ evses: [evse] }: PersonalChargePoint): boolean =>
  ['charging', 'suspended', 'occupied'].includes(evse?.status ?? '') ||
  Boolean(evse?.session && isSessionUnderWay(evse.session));

/** Whether the session charges although the EVSE says "idle": an event of the session or the EVSE got lost. */
export const isContradictory = ({ evses: [evse] }: PersonalChargePoint): boolean =>
  ['ready', 'preparing'].includes(evse?.status ?? '') && evse?.session?.status === 'active';

/** Whether the user has started a session, here or on another phone, and the charger hasn't begun yet. */
export const isStartAwaited = (evse: PersonalChargePointEvse | undefined): boolean =>
  evse?.status === 'preparing' && Boolean(evse.session && isYetToStop(evse.session) && isOwnHomeSession(evse.session));

/** The operator's notice in the user's language, else in the nearest that it was written in. */
export const getLocalizedNoticeText = (
  notices: PersonalChargePoint['noticeText'],
  languageTag: string,
  fallbackTag = 'en',
): string | null => {
  const written = notices?.filter(({ value }) => value) ?? [];
  const [baseLanguage] = languageTag.split('-');
  const inLanguage = [languageTag, baseLanguage, fallbackTag]
    .map((tag) => written.find(({ locale }) => locale === tag))
    .find((notice) => notice !== undefined);
  return (inLanguage ?? written[0])?.value ?? null;
};

export const UNLOCK_NOT_SUPPORTED_STATUS = 'NotSupported';

/** Whether to offer unlocking: not during a request, nor if the connector is open or can't be unlocked. */
export const canUnlockConnector = ({
  isWaitingForUnlockConnectorResult,
  unlockConnectorStatus: result,
}: PersonalChargingState): boolean =>
  !isWaitingForUnlockConnectorResult &&
  (!result || (!result.unlocked && result.failReason !== UNLOCK_NOT_SUPPORTED_STATUS));
