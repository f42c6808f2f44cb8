import { ScreenName } from '@/app/routes/ScreenName';

interface Situation {
  installerModeEnabled: boolean;
  hasRunningSession: boolean;
  isEnabledPersonalCharging: boolean;
  isDefaultPersonalCharging: boolean;
}

/** The tab that the app opens with. */
export const getInitialRoute = ({
  installerModeEnabled,
  hasRunningSession,
  isEnabledPersonalCharging,
  isDefaultPersonalCharging,
}: Situation): ScreenName => {
  if (installerModeEnabled) return ScreenName.BLEInstallerStack;
  if (hasRunningSession) return ScreenName.ActiveSessionStack;
  if (isEnabledPersonalCharging && isDefaultPersonalCharging) return ScreenName.PersonalChargingStack;
  return ScreenName.PublicChargingStack;
};
