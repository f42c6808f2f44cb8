export { LoginLinkConfirmationContainer as default } from '../components/login_link/LoginLinkConfirmationContainer';
