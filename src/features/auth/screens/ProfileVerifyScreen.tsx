export { ProfileVerifyContainer as default } from '../components/verification/ProfileVerifyContainer';
