export { LoginContainer as LoginScreen } from '../components/login/LoginContainer';
