/*
 * Adds two discovery requests to the app's shared api: one lists the deployments, the other the
 * tenants of one deployment. Their tags let cached answers be invalidated.
 */
import { buildConfiguration } from '@brand/buildConfiguration';

import type { DevEndpointMap } from '../backend/DevEndpointsStorage';
import { api } from '../cache/api';
import { DevEndpointsApiTag } from '../cache/tags';

const build = buildConfiguration.backendConfiguration;

/** Developer discovery is a service of its own: it gets neither the backend's headers nor the user's token. */
export const DevEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: ({ query }) => ({
    getDeploys: query<string[], void>({
      query: () => ({ url: build.discover?.endpoint ?? '' }),
      providesTags: [DevEndpointsApiTag.Deploys],
    }),
    getEndpoints: query<DevEndpointMap, string>({
      // The address and the path are joined as they are, so any slash between them must come from
      // one of the two. Answers are cached per deployment.
      query: (deploy) => ({
        url: `${deploy}${build.discover?.listInstancesPath ?? ''}`,
        headers: { Accept: 'application/json' },
      }),
      providesTags: [DevEndpointsApiTag.Endpoints],
    }),
  }),
});

export const { useGetDeploysQuery, useGetEndpointsQuery } = DevEndpoints;
