export const BluetoothState = Object.freeze({ On: 'on', Off: 'off' } as const);

/** Tells the adapter's state, now and at each change, until the returned function is called. */
export type WatchAdapter = (listener: (state: string) => void) => () => void;

export interface WifiNetwork {
  ssid: string;
  /** Signal strength in dBm. */
  rssi: number;
}

/** A charger that was seen over Bluetooth. */
export interface NearbyDevice {
  name: string;
  /** `pop` is the secret that proves possession of the charger. */
  connect: (pop: string | null) => Promise<void>;
  disconnect: () => void;
  /** The networks that the charger sees. */
  scanWifiList: () => Promise<WifiNetwork[] | undefined>;
  /** Fails with a message that names the cause. */
  provision: (ssid: string, passphrase: string) => Promise<unknown>;
  getPrimaryServiceUuid: () => Promise<string | undefined>;
}

export interface ProvisioningClient {
  /** Finds the devices whose names begin with `prefix`; the signal ends the search. */
  search: (prefix: string, signal: AbortSignal) => Promise<NearbyDevice[]>;
}
