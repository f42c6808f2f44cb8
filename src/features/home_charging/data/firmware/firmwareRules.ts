/*
 * Derives from a charger's latest update execution whether an update is under way and which text
 * to show about it. The caller passes the first result into the second function as
 * `currentlyUpdating`.
 */
import type { TextKey } from '@/app/localisation/TextKey';
import type { PersonalChargePoint } from '@/backend_client';

type Charger = Pick<PersonalChargePoint, 'isFirmwareUpdating' | 'latestFirmwareUpdateExecution'>;

export const isCurrentlyUpdating = (charger: Charger | undefined): boolean => {
  const status = charger?.latestFirmwareUpdateExecution?.status;
  // Without a recorded execution the answer is false, even if `isFirmwareUpdating` is set.
  if (!status) return false;
  return Boolean(charger.isFirmwareUpdating) || status === 'scheduled' || status === 'pending';
};

interface FirmwareFacts {
  personalChargePoint: Charger | undefined;
  isFirmwareUpdateAvailable: boolean;
  /** Whether the request for the update has failed. */
  isUpdateError: boolean;
  currentlyUpdating: boolean;
}

export const getFirmwareUpdateStatusMessage = (facts: FirmwareFacts): TextKey | undefined => {
  if (facts.currentlyUpdating) return undefined;
  const status = facts.personalChargePoint?.latestFirmwareUpdateExecution?.status;
  // The failed request goes first: with an earlier execution at `succeeded`, the text still
  // reports the failure.
  if (facts.isUpdateError || status === 'failed')
    return 'personalAssets:configuration.firmware-update.result-failed-update';
  // A past success also hides a newly available update.
  if (status === 'succeeded') return 'personalAssets:configuration.firmware-update.result-successful-update';
  return `personalAssets:configuration.firmware-update.${facts.isFirmwareUpdateAvailable ? 'firmware-update-available' : 'up-to-date'}`;
};
