export { PersonalChargingContainer as default } from '../components/tab/PersonalChargingContainer';
