export { ProfileContainer as default } from '../components/profile/ProfileContainer';
