import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import type { SessionId } from '@/backend_client';
import { useTheme } from '@/design_system';
import { useLazyGetFullSessionQuery } from '@/features/active_session/data/SessionEndpoints';
import { evseMatcher } from '@/features/locations/data/record/evseMatcher';
import { SessionSummaryErrorModal } from '@/features/session_summary/components/paying/SessionSummaryErrorModal';
import { useReceiptUrl } from '@/features/session_summary/components/receipt/useReceiptUrl';
import { hasFailedToPay } from '@/features/session_summary/data/paying/payingRules';
import { LoadingOverlay } from '@/shared/loading_overlay/LoadingOverlay';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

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

  const [failedId, setFailedId] = useState<SessionId>();
  if (session && hasFailedToPay(session) && !isFetching && failedId !== session.id) setFailedId(session.id);

  return (
    <>
      <ScreenContainerScrollView
        showLoading={!session && !isError}
        errorComponent={{ show: isError, onErrorRetry: read }}
        style={{ gap: theme.spacingXS }}
      >
        {session && (
          <HomeSummaryBlocks
            {...{ session, charger, isHistory, receiptUrl }}
            hasFailedBefore={failedId === session.id}
          />
        )}
      </ScreenContainerScrollView>
      {/* Over the blocks and not in their place: Boost and the unlock remember what was asked of them. */}
      {session && isFetching && <LoadingOverlay />}
      <SessionSummaryErrorModal
        session={isError ? undefined : session}
        evse={charger?.evses[0]}
        isSessionLoading={isFetching}
      />
    </>
  );
};
