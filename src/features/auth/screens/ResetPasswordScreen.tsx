export { ResetPasswordContainer as default } from '../components/password_recovery/ResetPasswordContainer';
