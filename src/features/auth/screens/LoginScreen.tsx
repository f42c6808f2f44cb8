export { LoginContainer as default } from '../components/login/LoginContainer';
