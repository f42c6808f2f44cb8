import type { InstallerChargePoint, LooseNumber, PersonalChargePoint } from '@/backend_client';

export type PowerSettings = Pick<
  PersonalChargePoint,
  'max_current_a' | 'min_charging_current' | 'enable_keep_awake' | 'allowed_min_current_a' | 'allowed_max_current_a'
>;

/** Currents are texts here, empty where the charger reports none. */
export interface PowerValues {
  maxCurrent: string;
  minCurrent: string;
  keepAwake: boolean;
}

/** A current as the list of choices writes it: the backend may say "16.00". */
const choiceOf = (current: LooseNumber | null | undefined): string => {
  const number = Number.parseFloat(String(current));
  return Number.isNaN(number) ? '' : String(number);
};

export const powerValuesOf = (charger: PowerSettings | undefined): PowerValues => ({
  maxCurrent: choiceOf(charger?.max_current_a),
  minCurrent: choiceOf(charger?.min_charging_current),
  keepAwake: Boolean(charger?.enable_keep_awake),
});

const amperes = (text: string): number | null => (text === '' ? null : Number(text));

/**
 * A charger takes these settings only together. Those that the user left alone are sent as the charger has them now:
 * they may have been changed on another device.
 */
export const powerPayload = (changed: Partial<PowerValues>) => (charger: PowerSettings | undefined) => {
  const { maxCurrent, minCurrent, keepAwake } = { ...powerValuesOf(charger), ...changed };
  return {
    max_current_a: amperes(maxCurrent),
    min_charging_current: amperes(minCurrent),
    enable_keep_awake: keepAwake,
  };
};

export interface InstallationValues extends PowerValues {
  fuse: string;
  usesClamp: boolean;
}

export const installationValuesOf = (charger: InstallerChargePoint | undefined): InstallationValues => ({
  ...powerValuesOf(charger),
  fuse: String(charger?.ble_installer?.main_fuse_limit || ''),
  usesClamp: Boolean(charger?.ble_installer?.use_ctclamp),
});

export const installationPayload =
  (changed: Partial<InstallationValues>) => (charger: InstallerChargePoint | undefined) => {
    const { fuse, usesClamp } = { ...installationValuesOf(charger), ...changed };
    return {
      ...powerPayload(changed)(charger),
      ble_installer: { main_fuse_limit: readFuseLimit(fuse) ?? 0, use_ctclamp: usesClamp },
    };
  };

/** An empty field is 0; nothing for a text that is no number of amperes. */
export const readFuseLimit = (text: string): number | undefined =>
  /^\s*(\d{1,5}([.,]\d+)?)?\s*$/.test(text) ? Number(text.replace(',', '.')) : undefined;
