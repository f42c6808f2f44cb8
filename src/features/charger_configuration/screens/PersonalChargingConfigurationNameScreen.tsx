export { PersonalChargingConfigurationNameContainer as default } from '../components/settings/PersonalChargingConfigurationNameContainer';
