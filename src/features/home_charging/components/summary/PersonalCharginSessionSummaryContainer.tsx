import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import type { SessionId } from '@/backend_client';
import { useTheme } from '@/design_system';
import { useMayHaveSessions } from '@/features/active_session/data/ongoing/useMayHaveSessions';
import { useGetSessionUnpaidQuery, useLazyGetFullSessionQuery } from '@/features/active_session/data/SessionEndpoints';
import { evseMatcher } from '@/features/locations/data/record/evseMatcher';
import { SessionSummaryErrorModal } from '@/features/session_summary/components/paying/SessionSummaryErrorModal';
import { useReceiptUrl } from '@/features/session_summary/components/receipt/useReceiptUrl';
import { hasFailedToPay } from '@/features/session_summary/data/paying/payingRules';
import { LoadingOverlay } from '@/shared/loading_overlay/LoadingOverlay';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { isUsersToPay } from '../../data/page/pageBlocks';
import { usePersonalChargePoints } from '../../data/usePersonalChargePoints';
import { HomeSummaryBlocks } from './HomeSummaryBlocks';

interface Props {
  sessionId: SessionId;
  /** Whether the summary was opened from the history, not by a session that has just ended. */
  isHistory?: boolean;
}

export const PersonalCharginSessionSummaryContainer = ({ sessionId, isHistory = false }: Props) => {
  const { theme } = useTheme();
  const [readSession, { currentData: session, isFetching, isError }] = useLazyGetFullSessionQuery();
  const read = useCallback(() => void readSession(sessionId), [readSession, sessionId]);
  const isInView = useIsFocused();
  useEffect(() => {
    if (isInView) read();
  }, [isInView, read]);
  const receiptUrl = useReceiptUrl(sessionId);
  const charger = usePersonalChargePoints().data?.find(({ evses }) => evseMatcher(evses[0], session?.evseId));

  // The plan by which an owner pays for others may have ended since, but not what is owed.
  const unpaid = useGetSessionUnpaidQuery(undefined, { skip: !useMayHaveSessions() }).currentData?.session;
  const isPayer = session !== undefined && (session.id === unpaid?.id || isUsersToPay(session, charger));
  const [failedId, setFailedId] = useState<SessionId>();
  if (isPayer && hasFailedToPay(session) && !isFetching && failedId !== session.id) setFailedId(session.id);

  return (
    <>
      <ScreenContainerScrollView
        showLoading={!session && !isError}
        errorComponent={{ show: isError, onErrorRetry: read }}
        style={{ gap: theme.spacingXS }}
      >
        {session && (
          <HomeSummaryBlocks
            {...{ session, charger, isHistory, isPayer, receiptUrl }}
            hasFailedBefore={failedId === session.id}
          />
        )}
      </ScreenContainerScrollView>
      {/* Over the blocks and not in their place: Boost and the unlock remember what was asked of them. */}
      {session && isFetching && <LoadingOverlay />}
      <SessionSummaryErrorModal
        session={isError || !isPayer ? undefined : session}
        evse={charger?.evses[0]}
        isSessionLoading={isFetching}
      />
    </>
  );
};
