import type { PersonalChargePoint, PersonalChargePointUpdate } from '@/backend_client';

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** Compares loosely: the backend may return numbers as texts, and leave out what was cleared. */
const holds = (stored: unknown, sent: unknown): boolean => {
  if (sent === undefined) return true;
  if (isObject(sent)) {
    const members = new Map(Object.entries(stored ?? {}));
    const isAsLong = !Array.isArray(sent) || sent.length === members.size;
    return isAsLong && Object.entries(sent).every(([name, value]) => holds(members.get(name), value));
  }
  if (typeof sent === 'number' || typeof stored === 'number')
    return (sent ?? '') !== '' && (stored ?? '') !== '' && Number(stored) === Number(sent);
  return (stored ?? '') === (sent ?? '');
};

/** Whether a charger has these settings. False for a PIN or a photo, which its record doesn't tell. */
export const holdsSettings = (
  { smart_charging, ...charger }: PersonalChargePoint,
  settings: PersonalChargePointUpdate | FormData,
): boolean =>
  !(settings instanceof FormData) &&
  holds(
    { ...charger, smart_charging, dynamic_rates_integration_id: smart_charging?.dynamic_rates_integration_id },
    settings,
  );
