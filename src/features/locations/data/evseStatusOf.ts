import type { TextKey } from '@/app/localisation/TextKey';
import { type EvseDetails, EVSEStatusEnum } from '@/backend_client';

import {
  getIsSessionCurrentlyInIdlePeriod,
  isEvseOccupiedByCurrentUser,
  isEvseReservedByCurrentUser,
  type UsersClaims,
} from './evseRules';

export const EvseStatusStyles = Object.freeze({ AVAILABLE: 'available', IN_USE: 'inUse', UNKNOWN: 'unknown' } as const);
export type EvseStatusStyles = (typeof EvseStatusStyles)[keyof typeof EvseStatusStyles];

type Status = readonly [label: TextKey, style: EvseStatusStyles];

const { AVAILABLE, IN_USE, UNKNOWN } = EvseStatusStyles;
const OCCUPIED: Status = ['location:in-use-label', IN_USE];
const OUT_OF_ORDER: Status = ['location:out-of-order-label', IN_USE];

const WHILE_OWN: Partial<Record<string, TextKey>> = {
  charging: 'location:charging-label',
  suspendedEV: 'location:suspended-ev-label',
  suspendedEVSE: 'location:suspended-evse-label',
  finishing: 'location:finishing-label',
};

const FOR_ALL: Partial<Record<string, Status>> = {
  available: ['location:available-label', AVAILABLE],
  preparing: ['location:preparing-label', UNKNOWN],
  occupied: OCCUPIED,
  faulted: ['location:faulted-label', IN_USE],
  unavailable: ['location:unavailable-label', IN_USE],
};

/** What an EVSE's card says to this user. */
export const evseStatusOf = (evse: EvseDetails, { activeSession, activeReservation }: UsersClaims): Status => {
  if (getIsSessionCurrentlyInIdlePeriod(activeSession)) return ['session:summary.state-periods.idle', IN_USE];
  if (evse.isTemporarilyUnavailable) return ['location:unknown-label', UNKNOWN];
  if (evse.isLongTermUnavailable) return ['location:offline-label', IN_USE];
  const status = evse.status ?? '';
  if (status === EVSEStatusEnum.Reserved) {
    return ['location:reserved-label', isEvseReservedByCurrentUser(evse, activeReservation?.id) ? AVAILABLE : IN_USE];
  }
  const own = WHILE_OWN[status];
  if (!own) return FOR_ALL[status] ?? OUT_OF_ORDER;
  return isEvseOccupiedByCurrentUser(activeSession?.evseId, evse.identifier) ? [own, AVAILABLE] : OCCUPIED;
};
