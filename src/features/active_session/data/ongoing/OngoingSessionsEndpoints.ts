import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import { SessionApiTag } from '@/app/cache/tags';
import type { OngoingSessionGroup } from '@/backend_client';

import { isDoneWith, noteSessions, setActiveSessionLastUpdatedAt } from '../sessionSlice';
import { sessionsIn, withoutSession } from './placeSession';

/** The list of the user's running sessions, grouped by location. They are stored nowhere else. */
export const OngoingSessionsEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getOngoingSessions: build.query<OngoingSessionGroup[], void>({
      queryFn: fromBackend(async (sdk, _, { dispatch, getState }) => {
        const groups = await sdk.sessions().getSessionOngoing({});
        const sessions = sessionsIn(groups);
        dispatch(noteSessions(sessions));
        const done = sessions.filter((session) => isDoneWith(getState(), session));
        return done.reduce((left, { id }) => withoutSession(left, id), groups);
      }),
      onQueryStarted: (_, { dispatch, queryFulfilled }) => {
        const noteTimes = ({ data }: { data: OngoingSessionGroup[] }) => {
          const now = Date.now();
          const times = Object.fromEntries(sessionsIn(data).map(({ id }) => [Number(id), now]));
          dispatch(setActiveSessionLastUpdatedAt(times));
        };
        queryFulfilled.then(noteTimes, () => undefined);
      },
      providesTags: [SessionApiTag.GetOngoingSessions],
    }),
  }),
});
