export { AddStripePaymentMethodChoiceContainer as default } from '../components/adding/AddStripePaymentMethodChoiceContainer';
