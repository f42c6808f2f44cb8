export { PaymentSessionCardsContainer as default } from '../components/session_method/PaymentSessionCardsContainer';
