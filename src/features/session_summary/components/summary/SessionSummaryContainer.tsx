import { SafeAreaView } from 'react-native-safe-area-context';

import { toRequestError } from '@/app/cache/RequestError';
import { useTranslation } from '@/app/localisation/useTranslation';
import type { ScreenName } from '@/app/routes/ScreenName';
import type { SessionId } from '@/backend_client';
import { useTheme } from '@/design_system';
import { useCalculateIdleFeeFields } from '@/features/active_session/components/idle_fees/useCalculateIdleFeeFields';
import { useLazyGetSessionQuery } from '@/features/active_session/data/SessionEndpoints';
import { isBeingPaid } from '@/features/active_session/data/rules/sessionRules';
import { useTariffInfo } from '@/features/tariffs/data/record/useTariffInfo';
import { useAnnouncement } from '@/shared/forms/useAnnouncement';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { getSessionPaymentData } from '../../data/summary/getSessionPaymentData';
import { whyNeverBegan } from '../../data/summary/summaryRules';
import { SessionSummaryErrorModal } from '../paying/SessionSummaryErrorModal';
import { usePayingMethod } from '../paying/usePayingMethod';
import { usePlatformPayForCompletedSession } from '../paying/usePlatformPayForCompletedSession';
import { useReceiptUrl } from '../receipt/useReceiptUrl';
import { useSessionPlace } from '../useSessionPlace';
import { SummaryBlocks } from './SummaryBlocks';
import { useSummaryVisit } from './useSummaryVisit';

interface Props {
  sessionId: SessionId;
  originScreen?: ScreenName;
}

/** A public session that is over, or whose cable is still locked. If something is due, the offer to pay covers it. */
export const SessionSummaryContainer = ({ sessionId, originScreen }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const [readSession, { data: session, isFetching, isError, error }] = useLazyGetSessionQuery();
  const read = () => void readSession(sessionId);
  const receiptUrl = useReceiptUrl(sessionId);
  const { location, evse } = useSessionPlace(session);
  const { tariff } = useTariffInfo(evse?.tariffId);
  const idleFees = useCalculateIdleFeeFields(session, tariff);
  const method = usePayingMethod(session, evse);
  // After a failed read, the known session may have been paid since, so paying isn't offered.
  const payable = isError ? undefined : session;
  // What became of a payment is read again unasked, until there is an answer.
  const staysInView = isBeingPaid(session) && !toRequestError(error).response;

  const wasWatched = originScreen === 'ActiveSession';
  useSummaryVisit({ sessionId, session, wasWatched, read });
  const neverBegan = wasWatched && session && whyNeverBegan(session);
  useAnnouncement(neverBegan ? t(neverBegan) : undefined);
  usePlatformPayForCompletedSession({ session: payable, sessionLoading: isFetching });

  return (
    <SafeAreaView edges={['bottom']} style={{ flex: 1 }}>
      <ScreenContainerScrollView
        showLoading={(isFetching && !staysInView) || (!session && !isError)}
        skeletonLoaderType="SessionSummary"
        errorComponent={{ show: isError && !staysInView, onErrorRetry: read }}
        onFocus={read}
        style={{ gap: theme.spacingS }}
      >
        {session && (
          <SummaryBlocks
            {...{ session, location, tariff, idleFees, receiptUrl }}
            paymentData={getSessionPaymentData({ ...method, session, sessionPaymentId: method.paymentId, t })}
          />
        )}
      </ScreenContainerScrollView>
      <SessionSummaryErrorModal
        session={payable}
        evse={evse}
        originScreen={originScreen}
        isSessionLoading={isFetching}
      />
    </SafeAreaView>
  );
};
