export { ChangePasswordContainer as default } from '../components/password/ChangePasswordContainer';
