import type { BaseQueryFn, EndpointDefinitions, Module } from '@reduxjs/toolkit/query';

/** What an endpoint tells of itself, as its `extraOptions`. */
export interface EndpointTraits {
  /**
   * For what the backend tells everyone, what is the device's, and the ways in and out themselves. Every other endpoint
   * is the user's: its requests end, and its results go, when the user leaves.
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

/** The cache tells only the names of the endpoints that its entries come from. */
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
