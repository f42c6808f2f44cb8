export { PayWithSepaBankTransferContainer as default } from '../components/bank_transfer/PayWithSepaBankTransferContainer';
