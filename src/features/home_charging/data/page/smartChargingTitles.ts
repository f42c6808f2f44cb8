import type { ChoiceOption, PersonalChargePoint, SmartChargingConfiguration } from '@/backend_client';

import { convertTime } from '../prices/timePeriods';

/** The name of the energy tariff that the mode goes by. */
export const getSmartChargingModeTariffTitle = (
  charger: PersonalChargePoint,
  configuration: SmartChargingConfiguration,
): string | null => {
  const offer = charger.allowed_smart_charging_modes?.find(({ mode }) => mode === configuration.mode);
  const labelIn = (options: ChoiceOption[] | undefined) =>
    options?.find(({ key }) => String(key) === String(configuration.dynamic_rates_integration_id))?.label;
  return (
    (charger.smart_charging?.enabled && (labelIn(offer?.dynamic_tariffs) || labelIn(offer?.off_peak_tariffs))) || null
  );
};

export const getSmartChargingModeTitle = (
  label: string | undefined,
  { mode, start_time: start, end_time: end }: SmartChargingConfiguration,
  formatTime: (time: string) => string,
): string => {
  if (!label) return '';
  return mode === 'schedule' && start
    ? `${label}, ${formatTime(convertTime(start))} - ${formatTime(convertTime(end))}`
    : label;
};
