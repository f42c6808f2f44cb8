export { SignUpContainer as default } from '../components/sign_up/SignUpContainer';
