export { PersonalChargingConfigurationPhotoContainer as default } from '../components/settings/PersonalChargingConfigurationPhotoContainer';
