export { PersonalChargingSharedAccessContainer as default } from '../components/sharing/PersonalChargingSharedAccessContainer';
