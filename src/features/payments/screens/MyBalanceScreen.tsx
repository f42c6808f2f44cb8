export { MyBalanceContainer as MyBalanceScreen } from '../components/wallet/MyBalanceContainer';
