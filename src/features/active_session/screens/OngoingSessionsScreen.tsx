export { OngoingSessionsContainer as OngoingSessionsScreen } from '../components/ongoing/OngoingSessionsContainer';
