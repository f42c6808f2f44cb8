export { PublicChargingContainer as default } from '../components/PublicChargingContainer';
