import { useIsFocused } from '@react-navigation/native';
import { type ComponentProps, useEffect } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useTranslation } from '@/app/localisation/useTranslation';
import { usePushNotifications } from '@/app/push_notifications/usePushNotifications';
import { useTryAgain } from '@/app/state/useTryAgain';
import { PriceTypeEnum, type SessionId, SmartChargingScheduleTypeEnum, type Tariff } from '@/backend_client';
import { useTheme } from '@/design_system';
import { LocationTitle } from '@/features/locations/components/location/LocationTitle';
import { useTariffInfo } from '@/features/tariffs/data/record/useTariffInfo';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { usePollActiveSession } from '../../data/freshness/useSessionPoll';
import { HasRunningSessionStatus } from '../../data/ongoing/getHasRunningSessionStatus';
import type { SteadySession } from '../../data/ongoing/SteadySession';
import { useHasRunningSessionsStatus } from '../../data/ongoing/useHasRunningSessionsStatus';
import { isSessionToBegin } from '../../data/ongoing/sessionStage';
import { useCurrentSchedule, useLive } from '../../data/ongoing/useSessionAt';
import type { SessionPlace } from '../../data/rules/findActiveSession';
import { ChargingAnimation } from '../animation/ChargingAnimation';
import { OptimizedOffPeakTariffChart } from '../chart/OptimizedOffPeakTariffChart';
import { useChargingSession } from '../control/useChargingSession';
import { SessionIdleFeesWarnings } from '../idle_fees/SessionIdleFeesWarnings';
import { useCalculateIdleFeeFields } from '../idle_fees/useCalculateIdleFeeFields';
import { SessionModals } from '../modals/SessionModals';
import { SessionNotices } from '../notices/SessionNotices';
import { SessionStatistics } from '../statistics/SessionStatistics';
import { UnknownSessionDescription } from '../statistics/UnknownSessionDescription';
import { SessionButtons } from './SessionButtons';
import { useHandOverToSummary } from './useHandOverToSummary';

const STOP_POLL_INTERVAL = 5000;

const LiveChart = ({
  sessionId,
  ...chart
}: Omit<ComponentProps<typeof OptimizedOffPeakTariffChart>, 'powerHistory'> & { sessionId: SessionId | undefined }) => (
  <OptimizedOffPeakTariffChart powerHistory={useLive(sessionId, (live) => live?.powerStats?.history)} {...chart} />
);

const LiveIdleFees = ({ session, tariff }: { session: SteadySession; tariff: Tariff | undefined }) => {
  const reported = useLive(session.id, (live) => live?.lastPeriod?.state);
  const isWaiting = useCurrentSchedule(session.id)?.type === SmartChargingScheduleTypeEnum.Waiting;
  // A car doesn't idle before it is plugged in, nor while it waits for the cheap hours, unless the backend bills that.
  const mayStay = (isWaiting || isSessionToBegin(session)) && !session.totalBillableIdleMinutes;
  const period = mayStay
    ? { lastPeriod: { state: 'charging' as const }, idleGraceMinutesLeft: undefined }
    : { lastPeriod: reported && { state: reported } };
  const fees = useCalculateIdleFeeFields({ ...session, ...period }, tariff);
  return <SessionIdleFeesWarnings {...fees} />;
};

/** The screen that a driver watches while charging. */
export const ActiveSessionContainer = ({ evseId, locationId }: SessionPlace) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const hasHeader = useHasRunningSessionsStatus() === HasRunningSessionStatus.Multiple;
  const control = useChargingSession({ evseId, locationId });
  const { activeSession: session, location, evse, hasSessionStatusUnknown, hasSessionEndedSuccessfully } = control;
  const { tariff } = useTariffInfo(evse?.tariffId);

  const { requestPermission } = usePushNotifications();
  useEffect(() => void requestPermission(), [requestPermission]);
  useHandOverToSummary(control);
  // Tried again in the background: watching and stopping work without the location.
  useTryAgain(
    { failure: location.hasLocationError, isDone: location.locationDetails !== undefined },
    location.fetchLocation,
  );
  usePollActiveSession({
    isActive: control.isLoadingEndSession || hasSessionEndedSuccessfully,
    sessionId: Number(session?.id ?? 0),
    interval: STOP_POLL_INTERVAL,
  });

  // The screen stays mounted in its hidden tab: an animated placeholder there would run until the next session.
  const isInView = useIsFocused();
  if (!session && !isInView) return null;

  return (
    <SafeAreaView edges={hasHeader ? [] : ['top']} style={{ flex: 1 }}>
      <ScreenContainerScrollView
        showLoading={!session}
        skeletonLoaderType="ActiveSession"
        offlineMessage={t('session:running.network-connection-lost-description')}
      >
        {location.locationDetails && <LocationTitle location={location.locationDetails} />}
        {tariff?.priceType === PriceTypeEnum.Optimised ? (
          <LiveChart sessionId={session?.id} sessionStart={evse?.startedAt} style={{ marginBottom: theme.spacingS }} />
        ) : (
          <ChargingAnimation
            activeSession={session}
            hasRunningSession={control.hasRunningSession && !hasSessionStatusUnknown}
            hasSessionEndedSuccessfully={hasSessionEndedSuccessfully}
          />
        )}
        {session?.idleFeeEligible && <LiveIdleFees session={session} tariff={tariff} />}
        <View style={{ marginBottom: theme.spacingS }}>
          {hasSessionStatusUnknown ? (
            <UnknownSessionDescription isRemoteStopEnabled={session?.isRemoteStopEnabled} />
          ) : (
            <SessionStatistics activeSession={session} />
          )}
        </View>
        {session && <SessionNotices {...{ session, control }} />}
        {session && <SessionButtons {...{ session, control }} />}
      </ScreenContainerScrollView>
      <SessionModals transaction={session?.scaPendingTransaction} />
    </SafeAreaView>
  );
};
