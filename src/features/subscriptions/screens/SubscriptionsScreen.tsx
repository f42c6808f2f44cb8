export { SubscriptionsContainer as default } from '../components/plans/SubscriptionsContainer';
