import type { RootState } from '@/app/state/RootState';
import { SessionStatusEnum } from '@/backend_client';

import { hasActiveRunningSession } from '../rules/sessionRules';
import { SessionCacheKeys, SessionEndpoints } from '../SessionEndpoints';

const { getOngoingSessions, startSession } = SessionEndpoints.endpoints;
const selectList = getOngoingSessions.select();
const selectStart = startSession.select({ requestId: undefined, fixedCacheKey: SessionCacheKeys.StartSession });
const NOT_YET: readonly unknown[] = [SessionStatusEnum.Pending, SessionStatusEnum.WaitingForStart];

/** While this holds, a guest's token is their only way to stop. */
export const selectIsChargingOrStarting = (state: RootState): boolean =>
  selectStart(state).isLoading ||
  (selectList(state).data ?? []).some(({ sessions }) =>
    sessions.some(({ status }) => hasActiveRunningSession(status) || NOT_YET.includes(status)),
  );
