export { PersonalChargingRequestAccessContainer as default } from '../components/sharing/PersonalChargingRequestAccessContainer';
