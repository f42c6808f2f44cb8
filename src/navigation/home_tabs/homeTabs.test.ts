import { HasRunningSessionStatus } from '@/features/active_session/data/ongoing/getHasRunningSessionStatus';

import { getInitialRoute } from './getInitialRoute';
import { hasInfoCenterContent } from './hasInfoCenterContent';
import { homeTabs, type HomeTabsSituation } from './homeTabs';

const { Single, Multiple } = HasRunningSessionStatus;

const situation = (changes: Partial<HomeTabsSituation>): HomeTabsSituation => ({
  installerModeEnabled: false,
  shouldShowPersonalChargingTab: false,
  runningSessions: HasRunningSessionStatus.None,
  hasActiveReservation: false,
  isQRScannerDisabled: false,
  shouldRemoveEnterIdManually: false,
  hasInfoCenterContent: false,
  ...changes,
});

const SCAN = 'rfids:tab-label (qr-code)';

test.each<[Partial<HomeTabsSituation>, string[]]>([
  [{}, [SCAN]],
  [{ hasInfoCenterContent: true }, [SCAN, 'info-center:tab-label (info)']],
  [{ runningSessions: Single }, ['session:running.charging (charging-station)']],
  [{ runningSessions: Multiple, hasActiveReservation: true }, ['session:running.sessions-tab (car-bolt)']],
  [{ hasActiveReservation: true }, ['reservation:reserving (timer)']],
  [{ isQRScannerDisabled: true }, ['enterCode:title (qr-code)']],
  [{ isQRScannerDisabled: true, shouldRemoveEnterIdManually: true }, []],
])('beside the map, %j offers %j', (changes, tabs) => {
  const visible = homeTabs(situation(changes)).filter(({ isHidden }) => !isHidden);
  expect(visible.map(({ title, glyph }) => `${title} (${glyph})`)).toEqual([
    'nav:map-tab-label (map-pin-area)',
    ...tabs,
  ]);
});

test('installers and owners of chargers find their tabs first', () => {
  const tabs = homeTabs(situation({ installerModeEnabled: true, shouldShowPersonalChargingTab: true }));
  expect(tabs.slice(0, 3).map(({ route }) => route)).toEqual([
    'BLEInstallerStack',
    'PersonalChargingStack',
    'PublicChargingStack',
  ]);
});

test.each([
  ['PublicChargingStack', {}],
  ['PublicChargingStack', { isEnabledPersonalCharging: true }],
  ['PublicChargingStack', { isDefaultPersonalCharging: true }],
  ['PersonalChargingStack', { isEnabledPersonalCharging: true, isDefaultPersonalCharging: true }],
  ['ActiveSessionStack', { hasRunningSession: true, isEnabledPersonalCharging: true, isDefaultPersonalCharging: true }],
  ['BLEInstallerStack', { installerModeEnabled: true, hasRunningSession: true }],
])('the app opens with %s for %j', (route, changes) => {
  const nothing = {
    installerModeEnabled: false,
    hasRunningSession: false,
    isEnabledPersonalCharging: false,
    isDefaultPersonalCharging: false,
  };
  expect(getInitialRoute({ ...nothing, ...changes })).toBe(route);
});

test.each([
  [undefined, false],
  [{}, false],
  [{ faq: [], helpCenter: {} }, false],
  [{ faq: [{ title: 'How?' }] }, true],
  [{ helpCenter: { phone: '' } }, true],
])('%j has something to help with: %s', (content, hasHelp) => {
  expect(hasInfoCenterContent(content)).toBe(hasHelp);
});
