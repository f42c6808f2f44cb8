import { thisApp } from '@/app/backend/thisApp';
import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import { EmbeddedWebAppEndpointsTag } from '@/app/cache/tags';
import type { CountryCode, EmbeddedApp, EmbeddedWebAppTrigger, Html } from '@/backend_client';

import type { EmbeddedAppParams } from './embeddedWebAppSlice';

interface Opening {
  id: EmbeddedApp['id'];
  trigger: EmbeddedWebAppTrigger;
  params?: EmbeddedAppParams;
}

export const EmbeddedWebAppEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getEmbeddedApps: build.query<EmbeddedApp[], CountryCode | undefined>({
      queryFn: fromBackend((sdk, operatorCountry) =>
        sdk.embeddedWebApps().getEmbeddedUrls(operatorCountry ? { operatorCountry } : {}),
      ),
      providesTags: [EmbeddedWebAppEndpointsTag.GetEmbeddedWebApps],
      extraOptions: { outlastsUser: true },
    }),

    /** The app's page, which the backend makes anew for each opening. */
    getEmbeddedAppContent: build.query<Html, Opening>({
      queryFn: fromBackend((sdk, { id, trigger, params }) =>
        sdk.embeddedWebApps().getEmbeddedUrlTrigger({
          id: String(id),
          appVersion: thisApp.version,
          type: trigger,
          parameters: params && { ...params },
        }),
      ),
      providesTags: [EmbeddedWebAppEndpointsTag.GetAppContent],
    }),
  }),
});

export const { useGetEmbeddedAppsQuery } = EmbeddedWebAppEndpoints;
/** @public */
export const { useLazyGetEmbeddedAppContentQuery } = EmbeddedWebAppEndpoints;
