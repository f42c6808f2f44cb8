/** What a phone would find over Bluetooth. */
export interface Nearby {
  isOn: boolean;
  /** Whether the chargers are within reach. */
  hasChargers: boolean;
  /** The networks that each charger sees; `wifiPassword` is the password of all. */
  networks: { ssid: string; rssi: number }[];
  wifiPassword: string;
  /** The step that fails. */
  failing: 'search' | 'connect' | 'networks' | 'provision' | null;
  /** How long each step takes, but for the adapter's. */
  delayMs: number;
  /** The names of the connected chargers. */
  connected: string[];
}
