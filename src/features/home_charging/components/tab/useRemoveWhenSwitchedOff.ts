import { useEffect } from 'react';

import { useAppDispatch } from '@/app/state/hooks';
import { useSettings } from '@/features/operator_settings/data/useSettings';

import { removeHomeCharger } from '../../data/homeChargerCache';
import type { HomeCharger } from '../../data/homeChargerRules';

/** An operator that switches home charging off takes every charger away; one where the user's car charges goes after the stop. */
export const useRemoveWhenSwitchedOff = (chargers: HomeCharger[] | undefined): void => {
  const dispatch = useAppDispatch();
  const { features } = useSettings();
  // As long as the settings of a newly chosen country are on their way, nothing is known to be off.
  const isSwitchedOff = features !== undefined && !features.personalCharging?.isEnabled;
  useEffect(() => {
    if (!isSwitchedOff) return;
    chargers?.filter(({ isTakenAway }) => !isTakenAway).forEach(({ id }) => dispatch(removeHomeCharger(id)));
  }, [isSwitchedOff, chargers, dispatch]);
};
