export { PersonalChargingConfigurationLEDContainer as default } from '../components/settings/PersonalChargingConfigurationLEDContainer';
