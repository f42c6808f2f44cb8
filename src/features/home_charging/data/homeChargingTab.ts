import type { GlobalSettings } from '@/backend_client';

type HomeChargingSettings = NonNullable<NonNullable<GlobalSettings['features']>['personalCharging']>;

/** What decides about home charging: the operator, and who uses the app. */
interface HomeChargingSituation extends Pick<HomeChargingSettings, 'isEnabled' | 'isDefault' | 'showOnlyForOwners'> {
  /** Signed in, and no guest. */
  hasAccount: boolean;
}

/** The tab bar reads the chargers only where they decide about the tab, or are what the app opens with. */
export const shouldReadHomeChargers = (
  { hasAccount, isEnabled, isDefault, showOnlyForOwners }: HomeChargingSituation,
  forTab: boolean,
): boolean => hasAccount && Boolean(isEnabled) && (!forTab || Boolean(isDefault || showOnlyForOwners));

export const shouldShowHomeChargingTab = (
  { hasAccount, isEnabled, showOnlyForOwners }: HomeChargingSituation,
  chargerCount: number,
): boolean => hasAccount && Boolean(isEnabled) && (!showOnlyForOwners || chargerCount > 0);
