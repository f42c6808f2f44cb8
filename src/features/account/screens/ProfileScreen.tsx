export { ProfileContainer as ProfileScreen } from '../components/profile/ProfileContainer';
