export { SubscriptionsBillingHistoryContainer as SubscriptionsBillingHistoryScreen } from '../components/billing_history/SubscriptionsBillingHistoryContainer';
