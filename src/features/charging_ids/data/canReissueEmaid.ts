import { type Emaid, RfidCardStatusEnum } from '@/backend_client';

const DAY = 86_400_000;
const DAYS_BEFORE_EXPIRY = 5;

/** A certificate can be issued again when it doesn't work, or soon won't. */
export const canReissueEmaid = (status: Emaid['status'], expireAt: Emaid['expireAt'], now: number): boolean => {
  if (status !== RfidCardStatusEnum.Active) return true;
  return expireAt ? Math.ceil((Date.parse(expireAt) - now) / DAY) <= DAYS_BEFORE_EXPIRY : false;
};
