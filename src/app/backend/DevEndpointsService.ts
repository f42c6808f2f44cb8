import { buildConfiguration } from '@brand/buildConfiguration';

import { restartApp } from '@/platform/restart/restartApp';

import type { BroadcastSettings } from './BuildConfiguration';
import { type BroadcastOverride, DevEndpointsStorage } from './DevEndpointsStorage';

const build = buildConfiguration.backendConfiguration;

/** Deployments that live for a day or two and aren't offered. */
const APP_NAME_EPH = 'ephemeral';

const hasDiscovery = (): boolean => build.discover?.echoSubdomain !== '';

const getBroadcastSettings = (): BroadcastSettings => {
  const { channel, endpoint } = build.broadcast;
  const override = hasDiscovery() ? DevEndpointsStorage.getBroadcastConfig() : null;
  return {
    channel: (DevEndpointsStorage.getDevEndpoint() && override?.channelPrefix) || channel,
    endpoint: (DevEndpointsStorage.getDevServer() && override?.url) || endpoint,
  };
};

const withoutScheme = (address: string): string => (address.split('://')[1] ?? address).toLowerCase();

/** Which backend the app talks to: the build's own or, in developers' builds, the one they chose. */
export const DevEndpointsService = {
  hasDiscovery,
  getBroadcastSettings,

  /** Scheme and host, without a path. */
  getApiHost(): string {
    const chosen = hasDiscovery()
      ? /https?:\/\/[^/]+/.exec(DevEndpointsStorage.getDevEndpoint() ?? '')?.[0]
      : undefined;
    return chosen ?? `${build.schema}://${build.host.private}`;
  },

  /** Takes over what the chosen server says of its realtime service. If that is new, the app restarts. */
  setBroadcastSettings(server: BroadcastOverride | null | undefined): void {
    if (!hasDiscovery() || !DevEndpointsStorage.getDevServer() || !DevEndpointsStorage.getDevEndpoint()) return;
    const { channel, endpoint } = getBroadcastSettings();
    // What the server leaves empty stays as it is: else the app would restart without end.
    const url = server?.url || endpoint;
    const channelPrefix = server?.channelPrefix || channel;
    if (url === endpoint && channelPrefix === channel) return;
    DevEndpointsStorage.setBroadcastConfig({ url, channelPrefix });
    restartApp();
  },

  createBroadcastEndpoint: (deploy: string): string =>
    deploy.replaceAll('//', `//${build.discover?.echoSubdomain ?? ''}.`),

  createBroadcastChannel: (endpoint: string): string => endpoint.split('://')[1]?.split('.')[0] ?? '',

  getServerName(address: string): string {
    const { domain: APP_DOMAIN, localDomain: ALT_APP_DOMAIN, localPrefix: APP_PREFIX = '' } = build.discover ?? {};
    const name = withoutScheme(address);
    if (APP_DOMAIN && name.endsWith(APP_DOMAIN)) return name.replace(APP_DOMAIN, '');
    if (ALT_APP_DOMAIN && name.endsWith(ALT_APP_DOMAIN) && name.startsWith(APP_PREFIX))
      return `Local: ${name.replace(APP_PREFIX, '').replace(ALT_APP_DOMAIN, '')}`;
    return name;
  },

  filterDeploys: (address: string): boolean =>
    !address.includes('://') || !withoutScheme(address).startsWith(APP_NAME_EPH),
};
