import type { LooseNumber, PersonalChargePoint } from '@/backend_client';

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

/** As the choices write it: the backend may say "16.00". */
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

/** Only what the user has changed goes out: the others may have been changed on another device. */
export const powerPayload = ({ maxCurrent, minCurrent, keepAwake }: Partial<PowerValues>) => ({
  ...(maxCurrent !== undefined && { max_current_a: amperes(maxCurrent) }),
  ...(minCurrent !== undefined && { min_charging_current: amperes(minCurrent) }),
  ...(keepAwake !== undefined && { enable_keep_awake: keepAwake }),
});

export interface InstallationValues extends PowerValues {
  fuse: string;
  usesClamp: boolean;
}

/** What an installer has changed. Fuse and clamp can only be sent together: not with a change of something else. */
export const installerPayload = (changed: Partial<InstallationValues>, { fuse, usesClamp }: InstallationValues) => ({
  ...powerPayload(changed),
  ...((changed.fuse !== undefined || changed.usesClamp !== undefined) && {
    ble_installer: { main_fuse_limit: readFuseLimit(fuse) ?? 0, use_ctclamp: usesClamp },
  }),
});

/** An empty field is 0; nothing for a text that is no number of amperes. */
export const readFuseLimit = (text: string): number | undefined =>
  /^\s*(\d{1,5}([.,]\d+)?)?\s*$/.test(text) ? Number(text.replace(',', '.')) : undefined;
