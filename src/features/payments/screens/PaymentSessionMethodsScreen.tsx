export { SelectSessionPaymentMethodContainer as default } from '../components/session_method/SelectSessionPaymentMethodContainer';
