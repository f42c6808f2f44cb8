import type { GlobalSettings } from '@/backend_client';

import { type HomeCharger, hasOwnRunningSession } from './homeChargerRules';

type HomeChargingSettings = NonNullable<NonNullable<GlobalSettings['features']>['personalCharging']>;

/** What decides about home charging: the operator, and who uses the app. */
interface HomeChargingSituation extends Pick<HomeChargingSettings, 'isEnabled' | 'isDefault' | 'showOnlyForOwners'> {
  /** Signed in, and no guest. */
  hasAccount: boolean;
}

/**
 * The tab bar reads the chargers only where they decide about the tab, or are what the app opens with. Where home
 * charging is switched off, a car may charge all the same.
 */
export const shouldReadHomeChargers = (
  { hasAccount, isEnabled, isDefault, showOnlyForOwners }: HomeChargingSituation,
  forTab: boolean,
): boolean => hasAccount && (!forTab || !isEnabled || Boolean(isDefault || showOnlyForOwners));

/** Switched off, home charging leaves the chargers at which the reader's own car is yet to be stopped. */
export const homeChargersToShow = (
  chargers: HomeCharger[] | undefined,
  isEnabled: HomeChargingSituation['isEnabled'],
): HomeCharger[] | undefined =>
  isEnabled ? chargers : chargers?.filter((charger) => charger.isTakenAway || hasOwnRunningSession(charger));

/** Otherwise the tab goes with the last charger. */
export const isTabForAll = ({
  isEnabled,
  showOnlyForOwners,
}: Pick<HomeChargingSettings, 'isEnabled' | 'showOnlyForOwners'>): boolean => Boolean(isEnabled) && !showOnlyForOwners;

export const shouldShowHomeChargingTab = (situation: HomeChargingSituation, chargerCount: number): boolean =>
  situation.hasAccount && (isTabForAll(situation) || chargerCount > 0);
