export { SelectPaymentForSubscriptionContainer as default } from '../components/plans/SelectPaymentForSubscriptionContainer';
