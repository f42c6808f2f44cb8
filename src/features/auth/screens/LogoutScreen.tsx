export { LogoutContainer as default } from '../components/logout/LogoutContainer';
