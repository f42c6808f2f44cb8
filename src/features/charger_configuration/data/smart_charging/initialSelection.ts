import { SMART_CHARGING_OFF, type SmartChargingModeOption } from '../findSmartChargingMode';
import { type Edited, offerOf } from './Edited';

/** A session without a setting of its own follows its charger's. */
export const isSmartChargingOn = ({ personalCharger, session }: Omit<Edited, 'mode'>): boolean =>
  Boolean(session?.smartCharging?.enabled || personalCharger.smart_charging?.enabled);

/** A mode that the charger no longer offers counts as off. */
export const initialSelection = (edited: Omit<Edited, 'mode'>): SmartChargingModeOption['key'] => {
  const { personalCharger, session } = edited;
  const mode = session?.smartCharging?.mode || personalCharger.smart_charging?.mode || 'schedule';
  return (isSmartChargingOn(edited) && offerOf(personalCharger, mode)?.mode) || SMART_CHARGING_OFF;
};
