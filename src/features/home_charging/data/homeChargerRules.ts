import type { ChargingSession, PersonalChargePoint, PersonalChargePointEvse } from '@/backend_client';
import { isSessionStoppingOrOver, isSessionUnderWay } from '@/features/active_session/data/ongoing/sessionStage';

import type { PersonalChargingState } from './personalChargingSlice';

export interface HomeCharger extends PersonalChargePoint {
  /** The reader may no longer use it, but their car still charges there: it is left to be stopped. */
  isTakenAway?: true;
}

/** Whether the reader of a charger's session started it; the owner also sees those of members. */
export const isOwnHomeSession = ({ isOwner }: Pick<ChargingSession, 'isOwner'>): boolean => Boolean(isOwner ?? true);

/** It charges, as far as anybody knows, or is still to: another start would be a second session. */
export const isYetToStop = (session: Pick<ChargingSession, 'status'>): boolean => !isSessionStoppingOrOver(session);

export const hasOwnRunningSession = ({ evses: [evse] }: PersonalChargePoint): boolean =>
  Boolean(evse?.session && isSessionUnderWay(evse.session) && isOwnHomeSession(evse.session));

/** Whoever uses it, it can't be removed meanwhile. */
export const isInUse = ({ evses: [evse] }: PersonalChargePoint): boolean =>
  ['charging', 'suspended', 'occupied'].includes(evse?.status ?? '') ||
  Boolean(evse?.session && isSessionUnderWay(evse.session));

/** Its session charges, but the EVSE is said to be idle: news of one of them got lost. */
export const isContradictory = ({ evses: [evse] }: PersonalChargePoint): boolean =>
  ['ready', 'preparing'].includes(evse?.status ?? '') && evse?.session?.status === 'active';

/** The reader has asked for a session, here or on another phone, and the charger is yet to follow. */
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

/** One request at a time; none once the connector is open, or can't be opened from here. */
export const canUnlockConnector = ({
  isWaitingForUnlockConnectorResult,
  unlockConnectorStatus: result,
}: PersonalChargingState): boolean =>
  !isWaitingForUnlockConnectorResult &&
  (!result || (!result.unlocked && result.failReason !== UNLOCK_NOT_SUPPORTED_STATUS));
