import { AddCardPaymentMethodContainer } from '../components/adding/AddCardPaymentMethodContainer';

const AddCardPaymentMethodScreen = () => <AddCardPaymentMethodContainer />;
export default AddCardPaymentMethodScreen;
