import type { SerializedError } from '@reduxjs/toolkit';

import type { UpgradeCheck } from '@/backend_client';
import { device } from '@/platform/device/device';

import { thisApp } from '../backend/thisApp';
import type { RequestError } from '../cache/RequestError';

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

type Failure = RequestError | SerializedError | undefined;

const answerOf = (error: Failure) => (error && 'response' in error ? error.response : undefined);

export const isUpgradeRequired = (error: Failure): boolean => answerOf(error)?.status === UPGRADE_REQUIRED;

/** Where the new version is to be had on this system; not every operator tells. */
export const storeLinkOf = (error: Failure, platform: keyof StoreLinks): string | undefined => {
  const body = answerOf(error)?.data as { storeLinks?: StoreLinks } | null | undefined;
  return isUpgradeRequired(error) ? body?.storeLinks?.[platform] : undefined;
};
