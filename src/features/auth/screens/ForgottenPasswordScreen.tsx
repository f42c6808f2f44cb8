export { ForgottenPasswordContainer as default } from '../components/password_recovery/ForgottenPasswordContainer';
