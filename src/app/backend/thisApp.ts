import brand from '@brand/app.json';
import { buildConfiguration } from '@brand/buildConfiguration';

import { device } from '@/platform/device/device';
import { operatingSystem } from '@/platform/device/operatingSystem';

const { internalAppVersion } = buildConfiguration.backendConfiguration;

/** How this installation introduces itself to the backend, which knows only the two phone systems. */
export const thisApp = {
  name: brand.name,
  bundleId: device.appId ?? brand.id,
  version: device.appVersion ?? internalAppVersion,
  build: device.appBuild ?? internalAppVersion,
  deviceId: device.id,
  platform: operatingSystem === 'ios' ? 'ios' : 'android',
} as const;
