export { CurrentSubscriptionContainer as CurrentSubscriptionScreen } from '../components/current/CurrentSubscriptionContainer';
