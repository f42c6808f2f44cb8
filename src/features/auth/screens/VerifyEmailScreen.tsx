export { VerifyEmailContainer as default } from '../components/verification/VerifyEmailContainer';
