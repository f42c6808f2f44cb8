export { SubscriptionsBillingHistoryContainer as default } from '../components/billing_history/SubscriptionsBillingHistoryContainer';
