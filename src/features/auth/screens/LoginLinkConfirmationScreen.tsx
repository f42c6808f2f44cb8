export { LoginLinkConfirmationContainer as LoginLinkConfirmationScreen } from '../components/login_link/LoginLinkConfirmationContainer';
