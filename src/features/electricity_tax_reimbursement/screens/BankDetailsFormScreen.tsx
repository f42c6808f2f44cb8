export { BankDetailsContainer as default } from '../components/bank_details/BankDetailsContainer';
