export { PersonalChargingContainer as PersonalChargingScreen } from '../components/tab/PersonalChargingContainer';
