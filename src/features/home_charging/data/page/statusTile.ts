import type { TextKey } from '@/app/localisation/TextKey';
import type { Translate } from '@/app/localisation/texts';
import type { PersonalEVSEStatusEnum } from '@/backend_client';
import {
  LimitChargingWhenProfileIncompleteEnum,
  PersonalTypeEnum,
  type ProfileFields,
  SmartChargingModeEnum,
} from '@/backend_client';

export interface TileState {
  status?: PersonalEVSEStatusEnum | 'available' | 'failed';
  isRebooting?: boolean;
  isConnecting?: boolean;
  isFirmwareCurrentlyUpdating?: boolean;
  memberName?: string | null;
}

const TYPES = {
  charging: 'success',
  available: 'success',
  ready: 'primary',
  finishing: 'primary',
  preparing: 'warning',
  unavailable: 'unavailable',
  no_connection: 'unavailable',
  suspended: 'danger',
  reserved: 'danger',
  occupied: 'danger',
  fault: 'danger',
  failed: 'danger',
} as const;

export const isKnownStatus = (status: string | undefined): status is keyof typeof TYPES =>
  status !== undefined && status in TYPES;

export const getHomeChargerStatusType = ({ status, ...state }: TileState) => {
  if (state.isFirmwareCurrentlyUpdating) return 'warning';
  if (state.isRebooting || state.isConnecting) return 'unavailable';
  return isKnownStatus(status) ? TYPES[status] : 'danger';
};

export const getHomeChargerStatusTitle = ({ status, memberName, ...state }: TileState, t: Translate): string => {
  if (status === 'charging') return t('personalAssets:connector-statuses.charging');
  if (state.isRebooting) return t('personalAssets:personal-charger-options.rebooting-message');
  if (state.isConnecting) return t('personalAssets:connector-statuses.connecting');
  if (state.isFirmwareCurrentlyUpdating) return t('personalAssets:connector-statuses.updating-firmware');
  if (status === 'occupied' && memberName) return `${t('personalAssets:connector-statuses.occupied-by')} ${memberName}`;
  return isKnownStatus(status) ? t(`personalAssets:connector-statuses.${status}`) : t('personalAssets:status.fault');
};

export const shouldHomeChargerPulse = (status: TileState['status'], isFirmwareUpdating: boolean): boolean =>
  isFirmwareUpdating || ['charging', 'ready', 'finishing', 'preparing'].includes(status ?? '');

export const isHomeChargingDisabledWhenProfileIsIncomplete = (fields: ProfileFields['fields'] | undefined): boolean =>
  fields?.limitChargingWhenProfileIncomplete === LimitChargingWhenProfileIncompleteEnum.HomeChargingOnly ||
  fields?.limitChargingWhenProfileIncomplete === LimitChargingWhenProfileIncompleteEnum.AllCharging;

/** Why the driver can't charge. */
export interface ChargerNotice {
  message: string;
  onPress?: () => void;
}

export const getImageInfoText = (notice: ChargerNotice | undefined, showAuthOverlay: boolean, t: Translate) =>
  notice?.message ?? (showAuthOverlay ? t('personalAssets:tap-to-confirm') : undefined);

export const getStartSessionSmartChargingPayload = (tariffType: PersonalTypeEnum | undefined) =>
  tariffType === PersonalTypeEnum.OptimisedDynamicPricing
    ? ({ enabled: true, mode: SmartChargingModeEnum.OptimisedDynamicPricing } as const)
    : undefined;

/** The text in place of the status's own explanation while the charger is restarting or connecting. */
export const getPersonalStatusViewLocale = (
  status: TileState['status'],
  isRebooting: boolean,
  isConnecting: boolean,
): TextKey | undefined => {
  if (status === 'no_connection' && isRebooting) return 'personalAssets:personal-charger-options.no_connection';
  if (status === 'no_connection' && isConnecting) return 'personalAssets:personal-charger-options.connecting-message';
  return isRebooting ? 'personalAssets:personal-charger-options.rebooting-description' : undefined;
};
