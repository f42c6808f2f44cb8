export { OngoingSessionsContainer as default } from '../components/ongoing/OngoingSessionsContainer';
