export { PaymentSessionCardsContainer as PaymentSessionCardsScreen } from '../components/session_method/PaymentSessionCardsContainer';
