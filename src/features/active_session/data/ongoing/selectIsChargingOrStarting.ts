import type { RootState } from '@/app/state/RootState';

import { SessionCacheKeys, SessionEndpoints } from '../SessionEndpoints';
import { isSessionUnderWay } from './sessionStage';

const { getOngoingSessions, startSession } = SessionEndpoints.endpoints;
const selectList = getOngoingSessions.select();
const selectStart = startSession.select({ requestId: undefined, fixedCacheKey: SessionCacheKeys.StartSession });

/** Whether a car charges or is about to. A guest's token is then their only way to stop it. */
export const selectIsChargingOrStarting = (state: RootState): boolean =>
  selectStart(state).isLoading ||
  (selectList(state).data ?? []).some(({ sessions }) => sessions.some(isSessionUnderWay));
