export { PaymentMethodsContainer as default } from '../components/methods/PaymentMethodsContainer';
