export { PersonalChargingConfigurationsContainer as default } from '../components/settings/PersonalChargingConfigurationsContainer';
