export { PersonalChargingConfigurationLocationContainer as default } from '../components/settings/PersonalChargingConfigurationLocationContainer';
