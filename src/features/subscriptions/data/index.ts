import { subscriptionsReducer } from './subscriptionsSlice';

export const reducers = { subscriptions: subscriptionsReducer };

export * from './billingMode';
export { getRemainingAllowance } from './getRemainingAllowance';
export * from './SubscriptionsEndpoints';
export * from './subscriptionsSlice';
export { useSubscriptionData } from './useSubscriptionData';
export { useSubscriptionMutations } from './useSubscriptionMutations';
export * from './actions/ActionType';
export * from './actions/confirmationContent';
export * from './actions/subscriptionActions';
export { getSubscriptionStatus } from './getSubscriptionStatus';
export * from './plans/orderSubscriptionPlans';
export * from './plans/planPayment';
export * from './plans/planTexts';
export * from './plans/subscribeRules';
