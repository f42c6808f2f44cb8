export { ChargingFeesContainer as default } from '../components/charging_fees/ChargingFeesContainer';
