export { ChargingHistoryContainer as ChargingHistoryScreen } from '../components/history/ChargingHistoryContainer';
