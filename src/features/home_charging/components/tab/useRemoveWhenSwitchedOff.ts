import { useEffect } from 'react';

import { useAppDispatch } from '@/app/state/hooks';
import { useSettings } from '@/features/operator_settings/data/useSettings';

import { removeHomeCharger } from '../../data/homeChargerCache';
import type { HomeCharger } from '../../data/homeChargerRules';

/** Removes all chargers when the operator switches home charging off. A car that charges may finish first. */
export const useRemoveWhenSwitchedOff = (chargers: HomeCharger[] | undefined): void => {
  const dispatch = useAppDispatch();
  const { features } = useSettings();
  // `undefined` while the settings of a newly chosen country are being read: then nothing counts as off.
  const isSwitchedOff = features !== undefined && !features.personalCharging?.isEnabled;
  useEffect(() => {
    if (!isSwitchedOff) return;
    chargers?.filter(({ isTakenAway }) => !isTakenAway).forEach(({ id }) => dispatch(removeHomeCharger(id)));
  }, [isSwitchedOff, chargers, dispatch]);
};
