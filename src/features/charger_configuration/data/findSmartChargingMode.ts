import { t, textOr } from '@/app/localisation/texts';
import {
  type AllowedSmartChargingMode,
  AllowedSmartChargingModesEnum,
  type PersonalChargePoint,
} from '@/backend_client';

export const SMART_CHARGING_OFF = 'disabled';

export interface SmartChargingModeOption {
  key: AllowedSmartChargingModesEnum | typeof SMART_CHARGING_OFF;
  label: string;
}

const { AgileOctopus, OctopusGo } = AllowedSmartChargingModesEnum;

const labelOf = (text: string): string => textOr(`personalAssets:configuration.settings.select-texts.${text}`, text);

/** Two modes go by tariffs. Without any, they are offered only while the charger is set to them. */
const tariffsOf = ({ mode, dynamic_tariffs, off_peak_tariffs }: AllowedSmartChargingMode) => {
  if (mode === AgileOctopus) return { name: 'dynamic_tariffs', count: dynamic_tariffs?.length ?? 0 };
  if (mode === OctopusGo) return { name: 'off_peak_tariffs', count: off_peak_tariffs?.length ?? 0 };
  return null;
};

/** How a home charger can steer its charging, in the user's language; "off" comes first. */
export const findSmartChargingMode = ({
  allowed_smart_charging_modes: allowed = [],
  smart_charging: current,
}: Pick<PersonalChargePoint, 'allowed_smart_charging_modes' | 'smart_charging'>): SmartChargingModeOption[] => [
  { key: SMART_CHARGING_OFF, label: t('personalAssets:plug-and-charge.mode.options.disabled') },
  ...allowed
    .map((offer) => ({ mode: offer.mode, tariffs: tariffsOf(offer) }))
    .filter(({ mode, tariffs }) => !tariffs || tariffs.count > 0 || mode === current?.mode)
    .map(({ mode, tariffs }) => ({ key: mode, label: labelOf(tariffs?.count ? tariffs.name : mode) })),
];
