export { ChangePasswordContainer as ChangePasswordScreen } from '../components/password/ChangePasswordContainer';
