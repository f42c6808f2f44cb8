import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import { EmbeddedWebAppEndpointsTag } from '@/app/cache/tags';
import type { CountryCode } from '@/backend_client';

/** Stand in for the features' own endpoints of these names until they are there. */
export const placeholderReads = api.injectEndpoints({
  endpoints: (build) => ({
    getEmbeddedApps: build.query({
      queryFn: fromBackend((sdk, operatorCountry: CountryCode | undefined) =>
        sdk.embeddedWebApps().getEmbeddedUrls({ operatorCountry }),
      ),
      providesTags: [EmbeddedWebAppEndpointsTag.GetEmbeddedWebApps],
    }),
  }),
});
