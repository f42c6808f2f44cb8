import { AddCardPaymentMethodContainer } from '../components/adding/AddCardPaymentMethodContainer';

export const AddCardPaymentMethodScreen = () => <AddCardPaymentMethodContainer />;
