import { SMART_CHARGING_OFF, type SmartChargingModeOption } from '../findSmartChargingMode';
import { type Edited, offerOf } from './Edited';

/** A session without a setting of its own follows its charger's. */
export const isSmartChargingOn = ({ personalCharger, session }: Omit<Edited, 'mode'>): boolean =>
  Boolean(session?.smartCharging?.enabled || personalCharger.smart_charging?.enabled);

/** Switched on without a mode, or with one that the charger no longer offers, counts as off: nothing is steered. */
export const initialSelection = (edited: Omit<Edited, 'mode'>): SmartChargingModeOption['key'] => {
  const { personalCharger, session } = edited;
  const mode = session?.smartCharging?.mode || personalCharger.smart_charging?.mode;
  return (isSmartChargingOn(edited) && mode && offerOf(personalCharger, mode)?.mode) || SMART_CHARGING_OFF;
};
