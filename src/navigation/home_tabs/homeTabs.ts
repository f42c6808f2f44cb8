import type { TextKey } from '@/app/localisation/TextKey';
import type { ScreenName } from '@/app/routes/ScreenName';
import type { GlyphName } from '@/design_system/glyphs/glyphs';
import { HasRunningSessionStatus } from '@/features/active_session/data/ongoing/getHasRunningSessionStatus';
import { HomeTabsNavigationTestIds } from '@/shared/screen_container/testIds';

/** Glyphs that also come filled, for the tab that is open. */
type TabGlyph = { [Name in GlyphName]: `${Name}-fill` extends GlyphName ? Name : never }[GlyphName];

export interface HomeTab {
  route: ScreenName;
  title: TextKey;
  glyph: TabGlyph;
  testID?: string;
  /** Of the tabs for scanning and for charging only one is shown at a time; code can still open the other. */
  isHidden?: boolean;
}

export interface HomeTabsSituation {
  installerModeEnabled: boolean;
  shouldShowPersonalChargingTab: boolean;
  runningSessions: HasRunningSessionStatus;
  hasActiveReservation: boolean;
  isQRScannerDisabled: boolean;
  shouldRemoveEnterIdManually: boolean;
  hasInfoCenterContent: boolean;
}

/** The tabs that exist now, in their order. */
export const homeTabs = (situation: HomeTabsSituation): HomeTab[] => {
  const { runningSessions, hasActiveReservation, isQRScannerDisabled } = situation;
  const isCharging = runningSessions !== HasRunningSessionStatus.None;
  const hasSeveralSessions = runningSessions === HasRunningSessionStatus.Multiple;

  const rows: (HomeTab | false)[] = [
    situation.installerModeEnabled && {
      route: 'BLEInstallerStack',
      title: 'ble-installer:main.tab-label',
      glyph: 'user-helmet',
    },
    situation.shouldShowPersonalChargingTab && {
      route: 'PersonalChargingStack',
      title: 'personal-charging:tab-label',
      glyph: 'house',
    },
    {
      route: 'PublicChargingStack',
      title: 'nav:map-tab-label',
      glyph: 'map-pin-area',
      testID: HomeTabsNavigationTestIds.FindCharger,
    },
    {
      route: 'ActiveSessionStack',
      isHidden: !isCharging,
      title:
        runningSessions === HasRunningSessionStatus.Single
          ? 'session:running.charging'
          : 'session:running.sessions-tab',
      glyph: hasSeveralSessions ? 'car-bolt' : 'charging-station',
      testID: HomeTabsNavigationTestIds.ActiveSession,
    },
    {
      route: 'ScanQRStack',
      // Links on chargers open this tab too, so it exists also where nothing can be scanned or typed.
      isHidden: isCharging || (isQRScannerDisabled && situation.shouldRemoveEnterIdManually),
      ...(hasActiveReservation
        ? { title: 'reservation:reserving', glyph: 'timer', testID: HomeTabsNavigationTestIds.ReservingTab }
        : {
            title: isQRScannerDisabled ? 'enterCode:title' : 'rfids:tab-label',
            glyph: 'qr-code',
            testID: HomeTabsNavigationTestIds.ScanQr,
          }),
    },
    situation.hasInfoCenterContent && {
      route: 'Help',
      title: 'info-center:tab-label',
      glyph: 'info',
      testID: HomeTabsNavigationTestIds.Help,
    },
  ];
  return rows.filter((row) => row !== false);
};
