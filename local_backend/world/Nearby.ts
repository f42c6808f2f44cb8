/** What a phone would find over Bluetooth. */
export interface Nearby {
  isOn: boolean;
  /** Whether the chargers are within reach. */
  hasChargers: boolean;
  /** What each of them sees; the password of all is `wifiPassword`. */
  networks: { ssid: string; rssi: number }[];
  wifiPassword: string;
  /** This step fails. */
  failing: 'search' | 'connect' | 'networks' | 'provision' | null;
  /** Each step but the adapter's takes so long. */
  delayMs: number;
  /** The names of the chargers to which a connection stands. */
  connected: string[];
}
