import { useAppSelector } from '@/app/state/hooks';
import type { GlobalSettings } from '@/backend_client';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';

import { useGetSettingsQuery } from './SettingsEndpoints';

const EMPTY: Partial<GlobalSettings> = {};

/** What the chosen country's operator has switched on. Empty until it is known: then everything counts as off. */
export const useSettings = (): Partial<GlobalSettings> => {
  const { currentData } = useGetSettingsQuery(useAppSelector(selectOperatorCountry));
  return currentData ?? EMPTY;
};
