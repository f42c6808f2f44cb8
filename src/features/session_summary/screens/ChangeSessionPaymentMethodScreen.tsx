export { ChangeSessionPaymentMethodContainer as default } from '../components/change_method/ChangeSessionPaymentMethodContainer';
