import type { BaseQueryFn, EndpointDefinitions, Module } from '@reduxjs/toolkit/query';

/** What an endpoint tells of itself, as its `extraOptions`. */
export interface EndpointTraits {
  /**
   * For what everyone is told, what belongs to the device, and for signing in and out. Every other endpoint belongs to
   * the user: when they leave, its requests end and its results are dropped.
   */
  outlastsUser?: true;
}

declare module '@reduxjs/toolkit/query' {
  interface ApiModules<
    in out BaseQuery extends BaseQueryFn,
    in out Definitions extends EndpointDefinitions,
    in out ReducerPath extends string,
    in out TagTypes extends string,
  > {
    lastingEndpoints: object;
  }
}

const lasting = new Set<string>();

/** Notes which endpoints outlast the user: the cache's entries tell no more than their endpoints' names. */
export const lastingEndpoints: Module<'lastingEndpoints'> = {
  name: 'lastingEndpoints',
  init: () => ({
    injectEndpoint(name, definition) {
      const { outlastsUser: isLasting }: EndpointTraits = definition.extraOptions ?? {};
      if (isLasting) lasting.add(name);
      else lasting.delete(name);
    },
  }),
};

export const outlastsUser = (endpoint: string | undefined): boolean => lasting.has(endpoint ?? '');
