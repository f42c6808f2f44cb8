/** An entry of a home charger's schedule, as the backend sends it. It holds until the next entry. */
export interface SmartChargingScheduleEntry {
  timestamp: string;
  /** In kW; 0 allows no charging. */
  limit?: number;
  type: 'charging' | 'waiting' | 'boost-start' | 'solar-charging' | 'stop';
}
