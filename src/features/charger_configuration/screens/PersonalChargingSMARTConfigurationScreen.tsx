export { PersonalChargingSMARTConfigurationContainer as default } from '../components/smart_charging/PersonalChargingSMARTConfigurationContainer';
