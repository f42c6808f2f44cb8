import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';

import { type HomeCharger, hasOwnRunningSession } from './homeChargerRules';

/** Keeps a charger that was taken away from the user while their own car charges there: else nobody could stop it. */
export const withTakenAway = (known: HomeCharger[], listed: HomeCharger[]): HomeCharger[] => {
  const mark = (charger: HomeCharger): HomeCharger => ({ ...charger, isTakenAway: true });
  const wasTakenAway = ({ id }: HomeCharger) => known.some((each) => each.id === id && each.isTakenAway);
  const left = known.filter((charger) => !listed.some(({ id }) => id === charger.id));
  return copyWithStructuralSharing(known, [
    ...listed.map((charger) => (wasTakenAway(charger) && hasOwnRunningSession(charger) ? mark(charger) : charger)),
    ...left.filter(hasOwnRunningSession).map(mark),
  ]) as HomeCharger[];
};
