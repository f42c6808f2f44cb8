import type { NearbyDevice, ProvisioningClient, WifiNetwork } from '@/platform/bluetooth/types';

const SCAN_PAUSE = 1000;
const SERVICE_PAUSE = 1000;
const RECONNECT = { tries: 3, pause: 1000 };
/** iOS never answers a scan that has failed, and may try to connect for ever. */
const PATIENCE = 30_000;
/** A charger that joins a network may drop its Bluetooth before it has answered: silence counts as success. */
const DEADLINE = { android: 45_000, others: 15_000 };
/** Android reports that same drop as a failure. */
const DROPPED = { message: 'java.lang.RuntimeException: Provisioning Failed', grace: 3000 };
const WRONG_CREDENTIALS = /AUTH_FAILED|authentication|wifiStatusAuthenticationError/;

export type ProvisioningOutcome = 'provisioned' | 'wrong-credentials' | 'failed';

interface Setting {
  client: ProvisioningClient;
  isAndroid: boolean;
  /** How the charger's Bluetooth name begins. */
  prefix: string;
  pop: string | null;
}

const messageOf = (error: unknown): string => (error as Partial<Error> | null)?.message ?? String(error);

/** The strongest network of each name. Hidden networks have no name to choose. */
const distinct = (networks: WifiNetwork[]): WifiNetwork[] =>
  networks.filter((network) => network.ssid && networks.find(({ ssid }) => ssid === network.ssid) === network);

/** The Bluetooth connection to one charger, for as long as its Wi-Fi is being set up. */
export class ChargerLink {
  private readonly life = new AbortController();
  private device: NearbyDevice | undefined;
  private lastWork: Promise<unknown> = Promise.resolve();

  constructor(private readonly setting: Setting) {}

  get isClosed(): boolean {
    return this.life.signal.aborted;
  }

  /** Ends every search, timer and connection, also those still under way. */
  close(): void {
    this.life.abort();
    this.disconnect();
  }

  /** Finds the charger and waits until it sees a network; null when it isn't nearby. */
  open(): Promise<WifiNetwork[] | null> {
    return this.inTurn(async () => {
      if (!(await this.connect())) return null;
      for (;;) {
        const networks = await this.scan();
        if (networks.length > 0) return networks;
        await this.pause(SCAN_PAUSE);
      }
    });
  }

  rescan(): Promise<WifiNetwork[]> {
    return this.inTurn(() => this.scan());
  }

  provision(ssid: string, password: string): Promise<ProvisioningOutcome> {
    return this.inTurn(async () => {
      try {
        await this.handOver(await this.freshConnection(), ssid, password);
        return 'provisioned';
      } catch (error) {
        this.inTurn(() => this.reconnect()).catch(() => undefined);
        return WRONG_CREDENTIALS.test(messageOf(error)) ? 'wrong-credentials' : 'failed';
      }
    });
  }

  /** A charger takes one connection and one request at a time. */
  private inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
    const result = this.lastWork.then(work);
    this.lastWork = result.catch(() => undefined);
    return result;
  }

  private disconnect(): void {
    this.device?.disconnect();
    this.device = undefined;
  }

  private failIfClosed(): void {
    if (this.isClosed) throw new Error('The link is closed');
  }

  private pause(milliseconds: number, signal = this.life.signal): Promise<void> {
    this.failIfClosed();
    return new Promise((resolve, reject) => {
      const end = () => {
        clearTimeout(timer);
        reject(new Error('The wait was ended'));
      };
      const timer = setTimeout(() => {
        signal.removeEventListener('abort', end);
        resolve();
      }, milliseconds);
      signal.addEventListener('abort', end);
    });
  }

  /** The work's outcome or, at the deadline, that of `onSilence`. Then, or when the link closes, `signal` aborts. */
  private async byDeadline<Outcome>(
    milliseconds: number,
    work: (signal: AbortSignal) => Promise<Outcome>,
    onSilence: () => Outcome,
  ): Promise<Outcome> {
    this.failIfClosed();
    const timers = new AbortController();
    const endTimers = () => timers.abort();
    this.life.signal.addEventListener('abort', endTimers);
    try {
      return await Promise.race([work(timers.signal), this.pause(milliseconds, timers.signal).then(onSilence)]);
    } finally {
      endTimers();
      this.life.signal.removeEventListener('abort', endTimers);
    }
  }

  private answerTo<Answer>(asked: Promise<Answer>): Promise<Answer> {
    return this.byDeadline(
      PATIENCE,
      () => asked,
      () => {
        throw new Error('The charger does not answer');
      },
    );
  }

  /** Connects anew, even if there is a connection; `undefined` when the charger isn't found. */
  private async connect(): Promise<NearbyDevice | undefined> {
    const { client, prefix, pop } = this.setting;
    this.disconnect();
    this.failIfClosed();
    const device = (await client.search(prefix, this.life.signal)).find(({ name }) => name.includes(prefix));
    this.failIfClosed();
    if (!device) return undefined;
    const connecting = device.connect(pop || null);
    try {
      await this.answerTo(connecting);
    } catch (error) {
      // The connection may still come about, and is ended then.
      connecting.then(
        () => device.disconnect(),
        () => undefined,
      );
      throw error;
    }
    this.device = device;
    return device;
  }

  private async scan(): Promise<WifiNetwork[]> {
    if (!this.device) throw new Error('The charger is not connected');
    const networks = (await this.answerTo(this.device.scanWifiList())) ?? [];
    return distinct([...networks].sort((one, other) => other.rssi - one.rssi));
  }

  private async freshConnection(): Promise<NearbyDevice> {
    const device = await this.connect();
    if (!device) throw new Error('The charger is not nearby');
    if (!this.setting.isAndroid) return device;
    try {
      // Android may connect before it has learnt what the charger offers.
      if (await device.getPrimaryServiceUuid()) return device;
      this.disconnect();
      await this.pause(SERVICE_PAUSE);
      return (await this.connect()) ?? device;
    } catch {
      return device;
    }
  }

  private handOver(device: NearbyDevice, ssid: string, password: string): Promise<unknown> {
    const { isAndroid } = this.setting;
    return this.byDeadline<unknown>(
      isAndroid ? DEADLINE.android : DEADLINE.others,
      (signal) =>
        device.provision(ssid, password).catch((error: unknown) => {
          if (!isAndroid || signal.aborted || !messageOf(error).includes(DROPPED.message)) throw error;
          return this.pause(DROPPED.grace, signal);
        }),
      () => undefined,
    );
  }

  /** Connects again after a failure, so that the networks can be read once more. */
  private async reconnect(triesLeft = RECONNECT.tries): Promise<void> {
    try {
      await this.connect();
    } catch (error) {
      if (triesLeft <= 1) throw error;
      await this.pause(RECONNECT.pause);
      await this.reconnect(triesLeft - 1);
    }
  }
}
