export { SubscriptionsContainer as SubscriptionsScreen } from '../components/plans/SubscriptionsContainer';
