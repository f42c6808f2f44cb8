import { type ChargingSession, type OngoingSessionGroup, PaymentStatusEnum, SessionStatusEnum } from '@/backend_client';
import { evseMatcher } from '@/features/locations/data/record/evseMatcher';
import { BANK_TRANSFER } from '@/features/payments/data/methods/waysToPay';
import { isPending, requiresSCA } from '@/features/payments/data/processor/transactionRules';

import { isSessionOver, isSessionUnderWay } from '../ongoing/sessionStage';

const NOT_RUNNING = new Set<SessionStatusEnum>([
  SessionStatusEnum.Finished,
  SessionStatusEnum.Failed,
  SessionStatusEnum.Expired,
  SessionStatusEnum.Pending,
  SessionStatusEnum.WaitingForStart,
]);

/** Whether the session runs. It does even if the charger can't be reached, or still locks the plug. */
export const hasActiveRunningSession = (status: SessionStatusEnum | null | undefined): boolean =>
  Boolean(status) && !NOT_RUNNING.has(status as SessionStatusEnum);

/** True even before the car is plugged in: anybody could charge at this driver's cost, so they must be able to stop. */
export const hasScreenOfItsOwn = (status: SessionStatusEnum | undefined): boolean =>
  status !== undefined && isSessionUnderWay({ status }) && status !== SessionStatusEnum.WaitingForLock;

/** Some chargers can only be stopped at the charger itself or from the car. */
export const canBeStoppedInApp = ({ isRemoteStopSupported }: Pick<ChargingSession, 'isRemoteStopSupported'>): boolean =>
  isRemoteStopSupported !== false;

/** Whether the driver still owes something for a session whose payment was tried. */
export const isSessionNotPaidOrPartiallyPaid = (
  paymentStatus: PaymentStatusEnum | null | undefined,
  amountDue: ChargingSession['amountDue'] | null | undefined,
): boolean =>
  (paymentStatus === PaymentStatusEnum.Failed || paymentStatus === PaymentStatusEnum.PartiallyPaid) &&
  Number(amountDue) > 0;

/** Whether the session only waits for its user to begin the transfer, and no payment has failed. */
export const isSessionAwaitingStartOfBankTransfer = (session: ChargingSession | null | undefined): boolean =>
  session?.paymentMethodType === BANK_TRANSFER &&
  session.paymentStatus === PaymentStatusEnum.Pending &&
  !session.isBalancePaymentPending &&
  !session.paymentRedirectUrl &&
  !session.isProcessingBankTransfer;

/** Whether the payment of a session that is over is under way, and waits neither for its user nor for their bank's yes. */
export const isBeingPaid = (session: ChargingSession | undefined): boolean =>
  session?.paymentStatus === PaymentStatusEnum.Pending &&
  isSessionOver(session) &&
  !isPending(session.scaPendingTransaction) &&
  !requiresSCA(session.scaPendingTransaction) &&
  !isSessionAwaitingStartOfBankTransfer(session);

/** The user's session at an EVSE; of several, the one that runs. */
export const getRunningSessionByEvse = (
  evse: Parameters<typeof evseMatcher>[0],
  groups: readonly OngoingSessionGroup[] | undefined,
): ChargingSession | undefined => {
  const there = groups?.flatMap(({ sessions }) => sessions).filter(({ evseId }) => evseMatcher(evse, evseId));
  return there?.find(({ status }) => hasActiveRunningSession(status)) ?? there?.at(-1);
};
