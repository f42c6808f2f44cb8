import { answerOf } from '@/app/cache/answerOf';
import { useAppSelector } from '@/app/state/hooks';
import { useTryAgain } from '@/app/state/useTryAgain';
import { selectOngoingSessions } from '@/features/active_session/data/ongoing/activeSessionCache';
import { HasRunningSessionStatus } from '@/features/active_session/data/ongoing/getHasRunningSessionStatus';
import { useHasRunningSessionsStatus } from '@/features/active_session/data/ongoing/useHasRunningSessionsStatus';
import { hasScreenOfItsOwn } from '@/features/active_session/data/rules/sessionRules';
import { selectInstallerModeEnabled } from '@/features/charger_configuration/data/bleInstallerSlice';
import { usePersonalChargePoints } from '@/features/home_charging/data/usePersonalChargePoints';
import { useGetContentQuery } from '@/features/operator_country/data/ContentEndpoints';
import { useSettings } from '@/features/operator_settings/data/useSettings';

import { getInitialRoute } from './getInitialRoute';
import { hasInfoCenterContent } from './hasInfoCenterContent';
import { homeTabs } from './homeTabs';

/** The tabs as the operator, the user's chargers and the running sessions want them now. */
export const useHomeTabs = (hasActiveReservation: boolean) => {
  const installerModeEnabled = useAppSelector(selectInstallerModeEnabled);
  const runningSessions = useHasRunningSessionsStatus();
  const { shouldShowPersonalChargingTab, isDefault, error, refetch } = usePersonalChargePoints(true);
  // Without this list the only way to stop a car may be hidden. A refusal may just mean that there is no home charging.
  const { status = 500 } = answerOf(error);
  const isHidden = !shouldShowPersonalChargingTab && status >= 500;
  useTryAgain({ failure: isHidden && error, isDone: !error }, () => void refetch());
  const scanner = useSettings().features?.qrScanner;
  const { data: content } = useGetContentQuery();
  const hasSessionToWatch = useAppSelector((state) =>
    selectOngoingSessions(state).data?.some(({ sessions }) => sessions.some(({ status }) => hasScreenOfItsOwn(status))),
  );
  const initialRoute = (hasRunningSession: boolean) =>
    getInitialRoute({
      installerModeEnabled,
      hasRunningSession,
      isEnabledPersonalCharging: shouldShowPersonalChargingTab,
      isDefaultPersonalCharging: Boolean(isDefault),
    });

  return {
    tabs: homeTabs({
      installerModeEnabled,
      shouldShowPersonalChargingTab,
      runningSessions,
      hasActiveReservation,
      isQRScannerDisabled: Boolean(scanner?.isQRScannerDisabled),
      shouldRemoveEnterIdManually: Boolean(scanner?.shouldRemoveEnterIdManually),
      hasInfoCenterContent: hasInfoCenterContent(content),
    }),
    initialRoute: initialRoute(runningSessions !== HasRunningSessionStatus.None),
    /** The tab where back ends. That of an ended session would lead to the session's summary again and again. */
    lastRoute: initialRoute(Boolean(hasSessionToWatch)),
  };
};
