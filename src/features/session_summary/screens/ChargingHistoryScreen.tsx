export { ChargingHistoryContainer as default } from '../components/history/ChargingHistoryContainer';
