import type { UpgradeCheck } from '@/backend_client';
import { device } from '@/platform/device/device';

import { thisApp } from '../backend/thisApp';
import { answerOf, type Failure } from '../cache/answerOf';

type StoreLinks = { ios?: string; android?: string };

/** What the backend judges an installed version by. */
export const upgradeCheckParameters = (): UpgradeCheck => ({
  version: thisApp.version,
  device: device.hardware,
  deviceId: thisApp.deviceId,
  build: thisApp.build,
  manufacturer: device.manufacturer,
  model: device.model,
  platform: thisApp.platform,
});

const UPGRADE_REQUIRED = 426;

export const isUpgradeRequired = (error: Failure | undefined): boolean => answerOf(error).status === UPGRADE_REQUIRED;

/** Where the new version is to be had on this system; not every operator tells. */
export const storeLinkOf = (error: Failure | undefined, platform: keyof StoreLinks): string | undefined => {
  const { storeLinks }: { storeLinks?: StoreLinks } = answerOf(error).body;
  return isUpgradeRequired(error) ? storeLinks?.[platform] : undefined;
};
