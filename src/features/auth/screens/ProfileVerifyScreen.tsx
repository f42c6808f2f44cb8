export { ProfileVerifyContainer as ProfileVerifyScreen } from '../components/verification/ProfileVerifyContainer';
