/*
 * Finds the backend address and realtime settings to use at start. It begins with those from
 * `DevEndpointsService` and, if the build expects a move, asks that host for new ones. A complete
 * answer replaces both together; anything else leaves them as they were.
 */
import { buildConfiguration } from '@brand/buildConfiguration';

import { asError } from '@/platform/crash_reports/asError';
import { crashReporter } from '@/platform/crash_reports/crashReporter';

import { isRecord } from '../cache/isRecord';
import type { BroadcastSettings } from './BuildConfiguration';
import { DevEndpointsService } from './DevEndpointsService';
import { fetchWithRetries } from './fetchWithRetries';
import { thisApp } from './thisApp';

export interface BackendConfiguration {
  /** Scheme and host, without a path. */
  privateHost: string;
  broadcast: BroadcastSettings;
}

/**
 * An empty string counts as missing, so half a move is never taken over.
 */
const isFilled = (value: unknown): value is string => typeof value === 'string' && value !== '';

/** Null unless the answer names the new host and both halves of its realtime service. */
const migrated = (answer: unknown): BackendConfiguration | null => {
  // `JSON.parse` may also return null, a number or a string, which can't be destructured usefully.
  if (!isRecord(answer)) return null;
  const { host, broadcastChannel, broadcastEndpoint } = answer;
  return isFilled(host) && isFilled(broadcastChannel) && isFilled(broadcastEndpoint)
    ? { privateHost: host, broadcast: { channel: broadcastChannel, endpoint: broadcastEndpoint } }
    : null;
};

export const BackendConfigurationService = {
  /** Asks whether the operator has moved to another host. Without a valid answer the known address stays. */
  async fetchBackendConfiguration(wait?: (milliseconds: number) => Promise<void>): Promise<BackendConfiguration> {
    const { shouldMigrate, internalAppVersion } = buildConfiguration.backendConfiguration;
    const privateHost = DevEndpointsService.getApiHost();
    const own = { privateHost, broadcast: DevEndpointsService.getBroadcastSettings() };
    // Builds that expect no move start without a request.
    if (!shouldMigrate) return own;
    try {
      const headers = { 'X-Internal-App-Version': internalAppVersion, 'x-mobile-app-bundle-id': thisApp.bundleId };
      const address = `${privateHost}/api/v1/app/migration-config`;
      const text = await (await fetchWithRetries(address, { tries: 4, baseWait: 1000, headers }, wait)).text();
      // An empty body is skipped before parsing, as `JSON.parse` would throw on it and cause a
      // crash report. The text `null` parses, gives null in `migrated` and ends at `own` too.
      return (text && migrated(JSON.parse(text))) || own;
    } catch (thrown) {
      // Failed requests and malformed JSON both end here: they are reported, but don't reach the
      // caller as a rejection.
      const error = asError(thrown);
      crashReporter.report(error, { BackendMigration: { currentHost: privateHost, error: error.message } });
      return own;
    }
  },
};
