export { PendingLoginLinkContainer as default } from '../components/login_link/PendingLoginLinkContainer';
