export { PersonalChargingFirmwareUpdateContainer as default } from '../components/firmware/PersonalChargingFirmwareUpdateContainer';
