export { AddStripePaymentMethodChoiceContainer as AddStripePaymentMethodChoiceScreen } from '../components/adding/AddStripePaymentMethodChoiceContainer';
