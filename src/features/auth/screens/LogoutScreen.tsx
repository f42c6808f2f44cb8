export { LogoutContainer as LogoutScreen } from '../components/logout/LogoutContainer';
