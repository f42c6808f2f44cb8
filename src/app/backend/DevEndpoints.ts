/*
 * Adds two queries to the shared `api`: one lists the deployments, the other takes one
 * deployment's address and fetches its endpoints. Where to ask comes from the build's `discover`
 * settings.
 */
import { buildConfiguration } from '@brand/buildConfiguration';

import { api } from '../cache/api';
import { DevEndpointsApiTag } from '../cache/tags';
import type { DevEndpointMap } from './DevEndpointsStorage';

/**
 * Read anew for each request rather than once at import.
 */
const discovery = () => buildConfiguration.backendConfiguration.discover;

/** Developer discovery is a service of its own: it gets neither the backend's headers nor the user's token. */
export const DevEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getDeploys: build.query<string[], void>({
      query: () => ({ url: discovery()?.endpoint ?? '' }),
      transformResponse: (deploys) =>
        Array.isArray(deploys) ? deploys.filter((each) => typeof each === 'string') : [],
      providesTags: [DevEndpointsApiTag.Deploys],
      extraOptions: { outlastsUser: true },
    }),
    getEndpoints: build.query<DevEndpointMap, string>({
      // The path is appended as it is, so any slash between the two must be in one of them.
      query: (deploy) => ({
        url: `${deploy}${discovery()?.listInstancesPath ?? ''}`,
        headers: { Accept: 'application/json' },
      }),
      providesTags: [DevEndpointsApiTag.Endpoints],
      extraOptions: { outlastsUser: true },
    }),
  }),
});

export const { useGetDeploysQuery, useGetEndpointsQuery } = DevEndpoints;
