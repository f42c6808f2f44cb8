export { PersonalChargingConfigurationConnectorLockContainer as default } from '../components/settings/PersonalChargingConfigurationConnectorLockContainer';
