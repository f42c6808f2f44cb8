import { fromBackend } from '@/app/cache/fromBackend';
import { EmbeddedWebAppEndpointsTag } from '@/app/cache/tags';
import type { CountryCode } from '@/backend_client';
import { placeholderReads as signInReads } from '@/features/auth/data/login/placeholderReads';

/** Stand in for the features' own endpoints of these names until they are there. */
export const placeholderReads = signInReads.injectEndpoints({
  endpoints: (build) => ({
    getEmbeddedApps: build.query({
      queryFn: fromBackend((sdk, operatorCountry: CountryCode | undefined) =>
        sdk.embeddedWebApps().getEmbeddedUrls({ operatorCountry }),
      ),
      providesTags: [EmbeddedWebAppEndpointsTag.GetEmbeddedWebApps],
    }),
  }),
});
