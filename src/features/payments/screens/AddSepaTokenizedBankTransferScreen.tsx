export { AddSepaTokenizedBankTransferContainer as default } from '../components/adding/AddSepaTokenizedBankTransferContainer';
