export { SelectTopUpPaymentMethodsContainer as default } from '../components/top_up/SelectTopUpPaymentMethodsContainer';
