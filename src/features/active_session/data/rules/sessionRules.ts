import { type ChargingSession, PaymentStatusEnum, SessionStatusEnum } from '@/backend_client';

const NOT_RUNNING = new Set<SessionStatusEnum>([
  SessionStatusEnum.Finished,
  SessionStatusEnum.Failed,
  SessionStatusEnum.Expired,
  SessionStatusEnum.Pending,
  SessionStatusEnum.WaitingForStart,
]);

/** Also while the charger can't be reached, or still holds the plug. */
export const hasActiveRunningSession = (status: SessionStatusEnum | null | undefined): boolean =>
  Boolean(status) && !NOT_RUNNING.has(status as SessionStatusEnum);

/** Some chargers end a session only at the charger itself or from the car. */
export const canBeStoppedInApp = ({ isRemoteStopSupported }: Pick<ChargingSession, 'isRemoteStopSupported'>): boolean =>
  isRemoteStopSupported !== false;

/** Whether the driver still owes something for a session whose payment was tried. */
export const isSessionNotPaidOrPartiallyPaid = (
  paymentStatus: PaymentStatusEnum | null | undefined,
  amountDue: ChargingSession['amountDue'] | null | undefined,
): boolean =>
  (paymentStatus === PaymentStatusEnum.Failed || paymentStatus === PaymentStatusEnum.PartiallyPaid) &&
  Number(amountDue) > 0;
