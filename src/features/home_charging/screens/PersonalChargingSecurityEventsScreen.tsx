export { PersonalChargingSecurityEventsContainer as default } from '../components/security/PersonalChargingSecurityEventsContainer';
