import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import { OperatorSetupApiTag } from '@/app/cache/tags';
import type { OperatorContent } from '@/backend_client';

import { selectOperatorCountry } from './state/operatorSetupSlice';

export const ContentEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    /** One cache entry for all countries: a change of country or language has to invalidate it. */
    getContent: build.query<OperatorContent, void>({
      queryFn: fromBackend((sdk, _, { getState }) =>
        sdk.content().getContent({ operatorCountry: selectOperatorCountry(getState()) }),
      ),
      providesTags: [OperatorSetupApiTag.Content],
      extraOptions: { outlastsUser: true },
    }),
  }),
});

export const { useGetContentQuery } = ContentEndpoints;
