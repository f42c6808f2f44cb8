export { ChargingFeesContainer as ChargingFeesScreen } from '../components/charging_fees/ChargingFeesContainer';
