import { type ChargingSession, SessionStatusEnum, StopReasonEnum } from '@/backend_client';

/** The text for a session that has failed before it charged. */
export const whyStartFailed = ({ status, stopReason }: Pick<ChargingSession, 'status' | 'stopReason'>) => {
  if (stopReason === StopReasonEnum.PreAuthorizationFailed) return 'session:start.pre-authorization-failed';
  return status === SessionStatusEnum.Expired || stopReason === StopReasonEnum.Timeout
    ? 'session:start.failed-message'
    : 'session:start.failure';
};
