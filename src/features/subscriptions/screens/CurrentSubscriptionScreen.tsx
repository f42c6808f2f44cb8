export { CurrentSubscriptionContainer as default } from '../components/current/CurrentSubscriptionContainer';
