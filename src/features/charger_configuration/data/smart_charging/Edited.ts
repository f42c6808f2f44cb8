import type {
  AllowedSmartChargingMode,
  AllowedSmartChargingModesEnum,
  ChargingSession,
  PersonalChargePoint,
  SmartChargingConfiguration,
} from '@/backend_client';

export type SmartCharger = Pick<
  PersonalChargePoint,
  | 'postcode'
  | 'smart_charging'
  | 'allowed_smart_charging_modes'
  | 'track_electricity_cost'
  | 'isElectricityCostTrackingAvailable'
>;

/** What a form is about: one mode of a charger's standing setting or, with a session, of that session's own. */
export interface Edited {
  personalCharger: SmartCharger;
  session?: Pick<ChargingSession, 'smartCharging'>;
  mode: AllowedSmartChargingModesEnum;
}

export const sourceOf = ({ personalCharger, session }: Omit<Edited, 'mode'>): SmartChargingConfiguration =>
  (session ? session.smartCharging : personalCharger.smart_charging) ?? {};

export const offerOf = (charger: SmartCharger, mode: string): AllowedSmartChargingMode | undefined =>
  charger.allowed_smart_charging_modes?.find((offer) => offer.mode === mode);

/** Where a form looks for a value, in this order: what is stored, then what the backend proposes for the mode. */
export const sourcesOf = (edited: Edited): SmartChargingConfiguration[] => [
  sourceOf(edited),
  offerOf(edited.personalCharger, edited.mode)?.defaults ?? {},
];
