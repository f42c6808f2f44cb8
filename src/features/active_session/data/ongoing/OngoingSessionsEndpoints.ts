import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import { SessionApiTag } from '@/app/cache/tags';
import type { OngoingSessionGroup } from '@/backend_client';

import {
  noteSessionNews,
  selectActiveSessionsLastUpdatedAt,
  selectSessionNews,
  setActiveSessionLastUpdatedAt,
} from '../sessionSlice';
import { mergeList } from './mergeList';
import { nextTurn } from './weighNews';

/** The one home of the user's running sessions, grouped by location. */
export const OngoingSessionsEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getOngoingSessions: build.query<OngoingSessionGroup[], void>({
      queryFn: fromBackend(async (sdk, _, { dispatch, getState }) => {
        const turn = nextTurn();
        const answered = await sdk.sessions().getSessionOngoing({});
        const state = getState();
        const before = selectActiveSessionsLastUpdatedAt(state);
        const { groups, news } = mergeList(answered, turn, selectSessionNews(state), before);
        dispatch(noteSessionNews(news));
        const now = Date.now();
        const times = groups.flatMap(({ sessions }) => sessions.map(({ id }) => [Number(id), now] as const));
        dispatch(setActiveSessionLastUpdatedAt(Object.fromEntries(times)));
        return groups;
      }),
      providesTags: [SessionApiTag.GetOngoingSessions],
    }),
  }),
});
