/*
 * Decides which settings an owner sees for a charger. Each setting is paired with a condition, and
 * those whose condition is truthy are kept in the order of the table, so moving a row moves it in
 * the result too.
 */
import { type PersonalChargePoint, PersonalTypeEnum } from '@/backend_client';

import { isKrakenFlexManaged } from '../isKrakenFlexManaged';
import { isWifiSetupSupported } from '../isWifiSetupSupported';

export type ChargerSetting =
  | 'name'
  | 'location'
  | 'photo'
  | 'smartCharging'
  | 'power'
  | 'authorization'
  | 'led'
  | 'wifi'
  | 'pin'
  | 'lock';

/** The settings that a charger's owner may change, in the order of the list. */
export const ownersSettings = (charger: PersonalChargePoint, isPinChangeEnabled: boolean): ChargerSetting[] => {
  const isOwnToSteer = !isKrakenFlexManaged(charger);
  const isSteerable = charger.smart_charging_enabled && isOwnToSteer;
  // Only the first EVSE's tariff counts; a charger without any is not optimised.
  const isOptimised = charger.evses[0]?.tariff?.type === PersonalTypeEnum.OptimisedDynamicPricing;
  const offers: [ChargerSetting, boolean | undefined][] = [
    ['name', true],
    ['location', !charger.location_id],
    ['photo', true],
    ['smartCharging', isSteerable && !isOptimised],
    ['power', isSteerable],
    ['authorization', isOwnToSteer],
    ['led', charger.is_light_intensity_supported],
    ['wifi', isWifiSetupSupported(charger)],
    ['pin', isPinChangeEnabled && isOwnToSteer],
    ['lock', charger.is_connector_lock_supported],
  ];
  // A flag that the backend leaves undefined hides its setting just as false does.
  return offers.filter(([, isOffered]) => isOffered).map(([setting]) => setting);
};
