import type { Translate } from '@/app/localisation/texts';
import type { EvseDetails, EvseId, ReservationQueueInfo, ReservationSettings } from '@/backend_client';

export interface ReservationFacts extends ReservationSettings {
  evse: Pick<EvseDetails, 'id' | 'canReserve' | 'isAvailable'>;
  /** The EVSE that the user has reserved, or waits for. */
  reservedEvseId: EvseId | undefined;
  isRestricted: boolean;
  canStart: boolean;
}

export const offersReservations = ({ isEnabled, isQueueEnabled }: ReservationSettings): boolean =>
  Boolean(isEnabled || isQueueEnabled);

export const reservationControls = ({
  evse,
  reservedEvseId,
  isRestricted,
  canStart,
  ...settings
}: ReservationFacts) => {
  const isReservedHere = reservedEvseId === evse.id;
  const mayQueue = Boolean(settings.isQueueEnabled) && (evse.isAvailable || reservedEvseId === undefined);
  return {
    isReservedHere,
    isOffered: Boolean(evse.canReserve && offersReservations(settings) && settings.reservationMinutes),
    isEnabled: (!isReservedHere && mayQueue) || (!isRestricted && canStart),
    // A free EVSE is reserved at once: nobody's session has to end first.
    hasQueueNotice: mayQueue && !evse.isAvailable,
  };
};

export const getActiveReservationDescription = (
  queue: ReservationQueueInfo | null | undefined,
  reservedFor: number,
  t: Translate,
): string =>
  queue?.userReservationIndex === 0
    ? t('reservation:reserved-queue-info', { reservedFor })
    : t('reservation:reserved-queue-info-many', {
        queueOrder: queue?.userReservationIndex ?? queue?.reservationsCount ?? 0,
        reservedFor,
      });

export const getStartReservationDescription = (
  queueOrder: number | undefined,
  reservedFor: number,
  t: Translate,
): string =>
  queueOrder
    ? t('reservation:queue-info-many', { queueOrder, reservedFor })
    : t('reservation:queue-info-none', { reservedFor });
