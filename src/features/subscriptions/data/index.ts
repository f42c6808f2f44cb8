import { subscriptionsReducer } from './subscriptionsSlice';

export const reducers = { subscriptions: subscriptionsReducer };

export * from './billingMode';
export { getRemainingAllowance } from './getRemainingAllowance';
export * from './SubscriptionsEndpoints';
export * from './subscriptionsSlice';
export { useSubscriptionData } from './useSubscriptionData';
export { useSubscriptionMutations } from './useSubscriptionMutations';
