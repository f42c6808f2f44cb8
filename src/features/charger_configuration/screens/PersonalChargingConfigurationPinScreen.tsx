export { PersonalChargingConfigurationPinContainer as default } from '../components/settings/PersonalChargingConfigurationPinContainer';
