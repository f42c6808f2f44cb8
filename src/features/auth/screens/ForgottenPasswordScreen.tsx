export { ForgottenPasswordContainer as ForgottenPasswordScreen } from '../components/password_recovery/ForgottenPasswordContainer';
