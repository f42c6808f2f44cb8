export { BankDetailsContainer as BankDetailsFormScreen } from '../components/bank_details/BankDetailsContainer';
