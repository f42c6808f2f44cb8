import {
  type SubscriptionSettings,
  type SubscriptionSettingsAnswer,
  type UserSubscription,
  UserSubscriptionStatusEnum,
} from '@/backend_client';

const awaitsAuthentication = ({ pendingTransaction }: UserSubscription): boolean =>
  Object.keys(pendingTransaction?.scaMeta ?? {}).length > 0;

/** Null for an operator without subscriptions. A payment that the user has yet to authenticate makes theirs pending. */
export const modifySubscriptionSettingsResponse = (answer: SubscriptionSettingsAnswer): SubscriptionSettings | null => {
  if (Array.isArray(answer)) return null;
  const { userSubscription } = answer;
  if (!userSubscription || !awaitsAuthentication(userSubscription)) return answer;
  return { ...answer, userSubscription: { ...userSubscription, status: UserSubscriptionStatusEnum.Pending } };
};
