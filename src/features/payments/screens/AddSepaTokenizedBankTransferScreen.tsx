export { AddSepaTokenizedBankTransferContainer as AddSepaTokenizedBankTransferScreen } from '../components/adding/AddSepaTokenizedBankTransferContainer';
