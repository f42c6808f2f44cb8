export { PersonalChargingConfigurationWifiContainer as default } from '../components/wifi/PersonalChargingConfigurationWifiContainer';
