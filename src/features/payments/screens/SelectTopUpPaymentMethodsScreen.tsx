export { SelectTopUpPaymentMethodsContainer as SelectTopUpPaymentMethodsScreen } from '../components/top_up/SelectTopUpPaymentMethodsContainer';
