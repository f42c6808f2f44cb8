export { PersonalChargingConfigurationAuthenticationContainer as default } from '../components/settings/PersonalChargingConfigurationAuthenticationContainer';
