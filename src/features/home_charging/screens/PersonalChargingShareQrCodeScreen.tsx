export { PersonalChargingShareQrCodeContainer as default } from '../components/sharing/PersonalChargingShareQrCodeContainer';
