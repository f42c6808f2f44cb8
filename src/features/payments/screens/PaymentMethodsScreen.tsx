export { PaymentMethodsContainer as PaymentMethodsScreen } from '../components/methods/PaymentMethodsContainer';
