import { api } from '@/app/cache/api';
import { type PagedList, pagedList } from '@/app/cache/pagedList';
import { CHANGES_UNHEARD, PaymentApiTag } from '@/app/cache/tags';
import type { BalanceHistoryEntry } from '@/backend_client';

export const HistoryEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getBalanceHistory: build.query<PagedList<BalanceHistoryEntry>, number | void>({
      ...pagedList((sdk, page) => sdk.payment().getProfileBalanceHistory(page)),
      providesTags: [PaymentApiTag.GetBalanceHistory, CHANGES_UNHEARD],
    }),
  }),
});

export const { useGetBalanceHistoryQuery } = HistoryEndpoints;
