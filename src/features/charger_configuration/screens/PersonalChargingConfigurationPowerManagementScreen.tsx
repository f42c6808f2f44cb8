export { PersonalChargingConfigurationPowerManagementContainer as default } from '../components/settings/PersonalChargingConfigurationPowerManagementContainer';
