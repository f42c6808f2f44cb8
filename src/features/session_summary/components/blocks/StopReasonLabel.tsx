import { useTranslation } from '@/app/localisation/useTranslation';
import { type ChargingSession, StopReasonEnum } from '@/backend_client';
import { Alert } from '@/design_system';

const LIMITS = [
  StopReasonEnum.TimeLimit,
  StopReasonEnum.AuthorizationAmountReached,
  StopReasonEnum.EnergyExceeded,
] as const;

/** Tells which limit has ended the session, if one has. */
export const StopReasonLabel = ({
  stopReason,
  idleFeeEligible,
}: Pick<ChargingSession, 'stopReason' | 'idleFeeEligible'>) => {
  const { t } = useTranslation();
  // A dialog tells of the used-up balance, but only once the cable is out.
  const isBalance = stopReason === StopReasonEnum.BalanceExceeded && idleFeeEligible;
  const limit = isBalance ? stopReason : LIMITS.find((reason) => reason === stopReason);
  return limit ? <Alert type="danger" title={t(`session:summary.${limit}`)} /> : null;
};
