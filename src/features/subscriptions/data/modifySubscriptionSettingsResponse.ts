import {
  type SubscriptionSettings,
  type SubscriptionSettingsAnswer,
  UserSubscriptionStatusEnum,
} from '@/backend_client';
import { requiresSCA } from '@/features/payments/data/processor/transactionRules';

/** Null for an operator without subscriptions. A payment that waits for the bank's question makes the plan pending. */
export const modifySubscriptionSettingsResponse = (answer: SubscriptionSettingsAnswer): SubscriptionSettings | null => {
  if (Array.isArray(answer)) return null;
  const { userSubscription } = answer;
  if (!userSubscription || !requiresSCA(userSubscription.pendingTransaction)) return answer;
  return { ...answer, userSubscription: { ...userSubscription, status: UserSubscriptionStatusEnum.Pending } };
};
