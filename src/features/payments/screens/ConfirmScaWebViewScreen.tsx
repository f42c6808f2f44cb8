export { ConfirmScaWebViewContainer as default } from '../components/authentication/ConfirmScaWebViewContainer';
