export { PayWithPseBankTransferContainer as default } from '../components/bank_transfer/PayWithPseBankTransferContainer';
