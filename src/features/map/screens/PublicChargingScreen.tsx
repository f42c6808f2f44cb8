export { PublicChargingContainer as PublicChargingScreen } from '../components/PublicChargingContainer';
