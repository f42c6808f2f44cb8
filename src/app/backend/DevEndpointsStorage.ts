import { Storage, storedRecord, storedText } from '../storage/Storage';
import { StorageKeyEnum } from '../storage/StorageKeyEnum';

/** A deployment's tenants: label to address. */
export type DevEndpointMap = Record<string, string>;

export interface BroadcastOverride {
  url?: string;
  channelPrefix?: string;
}

const textOrNone = (value: unknown): string | undefined => (typeof value === 'string' ? value : undefined);

const parsed = (text: string | null): unknown => {
  try {
    return JSON.parse(text ?? 'null') as unknown;
  } catch {
    return null;
  }
};

/** The server that a developer has pointed this device at. */
export const DevEndpointsStorage = {
  ...Storage,

  getDevDeploys(): string[] | null {
    const deploys = parsed(storedText(StorageKeyEnum.DEV_DEPLOYS));
    return Array.isArray(deploys) ? deploys.filter((deploy) => typeof deploy === 'string') : null;
  },
  setDevDeploys: (deploys: string[]): void => Storage.set(StorageKeyEnum.DEV_DEPLOYS, JSON.stringify(deploys)),

  getDevServer: (): string | null => storedText(StorageKeyEnum.DEV_SERVER),
  setDevServer: (address: string): void => Storage.set(StorageKeyEnum.DEV_SERVER, address),

  getDevEndpoints: (): DevEndpointMap | null => storedRecord(StorageKeyEnum.DEV_ENDPOINTS) as DevEndpointMap | null,
  setDevEndpoints: (endpoints: DevEndpointMap): void => Storage.set(StorageKeyEnum.DEV_ENDPOINTS, endpoints),

  getDevEndpoint: (): string | null => storedText(StorageKeyEnum.DEV_ENDPOINT),
  setDevEndpoint: (address: string): void => Storage.set(StorageKeyEnum.DEV_ENDPOINT, address),

  getBroadcastConfig(): BroadcastOverride | null {
    const override = storedRecord(StorageKeyEnum.DEV_BROADCAST);
    return override && { url: textOrNone(override.url), channelPrefix: textOrNone(override.channelPrefix) };
  },
  setBroadcastConfig: (override: BroadcastOverride): void => Storage.set(StorageKeyEnum.DEV_BROADCAST, override),
};
