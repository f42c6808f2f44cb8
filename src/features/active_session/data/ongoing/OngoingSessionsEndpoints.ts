import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import { SessionApiTag } from '@/app/cache/tags';
import type { OngoingSessionGroup } from '@/backend_client';

import { setActiveSessionLastUpdatedAt } from '../sessionSlice';

/** The one home of the user's running sessions, grouped by location. */
export const OngoingSessionsEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getOngoingSessions: build.query<OngoingSessionGroup[], void>({
      queryFn: fromBackend(async (sdk, _, { dispatch }) => {
        const groups = await sdk.sessions().getSessionOngoing({});
        const now = Date.now();
        const times = groups.flatMap(({ sessions }) => sessions.map(({ id }) => [Number(id), now] as const));
        dispatch(setActiveSessionLastUpdatedAt(Object.fromEntries(times)));
        return groups;
      }),
      providesTags: [SessionApiTag.GetOngoingSessions],
    }),
  }),
});
