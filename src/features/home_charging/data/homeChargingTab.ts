import type { GlobalSettings } from '@/backend_client';

import { type HomeCharger, hasOwnRunningSession } from './homeChargerRules';

type HomeChargingSettings = NonNullable<NonNullable<GlobalSettings['features']>['personalCharging']>;

/** What decides about home charging: the operator, and who uses the app. */
interface HomeChargingSituation extends Pick<HomeChargingSettings, 'isEnabled' | 'isDefault' | 'showOnlyForOwners'> {
  /** Signed in, and no guest. */
  hasAccount: boolean;
}

/**
 * Whether to read the chargers. For the tab bar, only if the tab depends on them or the app opens with it; and if home
 * charging is off, since a car may still be charging.
 */
export const shouldReadHomeChargers = (
  { hasAccount, isEnabled, isDefault, showOnlyForOwners }: HomeChargingSituation,
  forTab: boolean,
): boolean => hasAccount && (!forTab || !isEnabled || Boolean(isDefault || showOnlyForOwners));

/** If home charging is off, only the chargers at which the user's own car still has to be stopped. */
export const homeChargersToShow = (
  chargers: HomeCharger[] | undefined,
  isEnabled: HomeChargingSituation['isEnabled'],
): HomeCharger[] | undefined =>
  isEnabled ? chargers : chargers?.filter((charger) => charger.isTakenAway || hasOwnRunningSession(charger));

/** Whether the tab shows even without any charger. */
export const isTabForAll = ({
  isEnabled,
  showOnlyForOwners,
}: Pick<HomeChargingSettings, 'isEnabled' | 'showOnlyForOwners'>): boolean => Boolean(isEnabled) && !showOnlyForOwners;

export const shouldShowHomeChargingTab = (situation: HomeChargingSituation, chargerCount: number): boolean =>
  situation.hasAccount && (isTabForAll(situation) || chargerCount > 0);
