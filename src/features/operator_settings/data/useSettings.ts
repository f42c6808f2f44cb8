import { keptAnswer } from '@/app/cache/keptAnswer';
import { useAppSelector } from '@/app/state/hooks';
import type { GlobalSettings } from '@/backend_client';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';

import { SettingsEndpoints } from './SettingsEndpoints';

const EMPTY: Partial<GlobalSettings> = {};
const useSettingsOf = keptAnswer(SettingsEndpoints.endpoints.getSettings);

/** What the chosen country's operator has switched on. Empty until it is known: then everything counts as off. */
export const useSettings = (): Partial<GlobalSettings> => useSettingsOf(useAppSelector(selectOperatorCountry)) ?? EMPTY;
