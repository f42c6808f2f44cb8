export { VerifyPinContainer as default } from '../components/claim/VerifyPinContainer';
