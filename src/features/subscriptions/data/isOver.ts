import { backendClock, type UserSubscription } from '@/backend_client';

/** Whether nothing of a plan can be used any more. A cancelled one runs until its last day. */
export const isOver = ({ status, isCancelled, endDate }: UserSubscription): boolean =>
  status === 'expired' && (!isCancelled || Date.parse(endDate ?? '') < backendClock.now());
