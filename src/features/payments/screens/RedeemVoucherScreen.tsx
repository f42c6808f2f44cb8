export { RedeemVoucherContainer as default } from '../components/vouchers/RedeemVoucherContainer';
