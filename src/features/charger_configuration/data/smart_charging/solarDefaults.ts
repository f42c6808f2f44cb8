import { type Edited, offerOf, type SmartCharger, sourceOf, sourcesOf } from './Edited';
import type { SmartChargingFormValues } from './SmartChargingFormValues';

export type SolarChoice = 'none' | 'with_solar' | 'use_all_generated_solar';

export const ALL_SOLAR = { yes: 1, no: 2 } as const;

/** Whether surplus solar energy may join the mode's own charging. Off-peak tariffs can only take all of it or none. */
export const canAddSolar = (mode: string): boolean => mode !== 'solar' && mode !== 'octopus-go';

export const getSolarSettings = (charger: SmartCharger) => {
  const offer = offerOf(charger, 'solar');
  const proposed = offer?.defaults?.use_all_generated_solar;
  return {
    hasSolarMode: offer !== undefined,
    shouldDisplayUseAllGeneratedSolar: proposed === ALL_SOLAR.yes || proposed === ALL_SOLAR.no,
  };
};

export const getSolarDefaults = (edited: Edited) => {
  const source = sourceOf(edited);
  const isStored = source.mode === edited.mode && source.use_all_generated_solar !== undefined;
  const allSolar = (isStored ? source : offerOf(edited.personalCharger, 'solar')?.defaults)?.use_all_generated_solar;
  const sources = sourcesOf({ ...edited, mode: 'solar' });
  // No current from the grid is a choice like any other, so 0 counts.
  const firstText = (name: 'max_current_from_grid_a' | 'solar_stable_time_sec') =>
    sources.map((each) => String(each[name] ?? '')).find(Boolean);
  return {
    with_solar: Boolean(source.use_solar) && canAddSolar(edited.mode),
    use_all_generated_solar:
      getSolarSettings(edited.personalCharger).shouldDisplayUseAllGeneratedSolar && allSolar === ALL_SOLAR.yes,
    max_current_from_grid_a: firstText('max_current_from_grid_a'),
    solar_stable_time_sec: firstText('solar_stable_time_sec'),
  };
};

export const solarChoiceOf = (values: SmartChargingFormValues): SolarChoice => {
  if (values.with_solar) return 'with_solar';
  return values.use_all_generated_solar ? 'use_all_generated_solar' : 'none';
};

export const getLocalSolarDefault = (edited: Edited): SolarChoice => solarChoiceOf(getSolarDefaults(edited));

export const solarFlagsOf = (choice: SolarChoice) => ({
  with_solar: choice === 'with_solar',
  use_all_generated_solar: choice === 'use_all_generated_solar',
});
