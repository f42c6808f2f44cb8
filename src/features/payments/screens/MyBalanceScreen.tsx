export { MyBalanceContainer as default } from '../components/wallet/MyBalanceContainer';
