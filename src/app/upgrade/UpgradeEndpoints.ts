import { api } from '../cache/api';
import { fromBackend } from '../cache/fromBackend';
import type { UpgradeCheck } from '@/backend_client';

export const UpgradeEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    /** Succeeds with nothing; fails with status 426 when this version is too old. */
    upgradeCheck: build.query<null, UpgradeCheck>({
      queryFn: fromBackend(async (sdk, payload) => {
        await sdk.upgrade().createUpgradeCheck({ payload });
        return null;
      }),
      extraOptions: { outlastsUser: true },
    }),
  }),
});

/** @public */
export const { useUpgradeCheckQuery, useLazyUpgradeCheckQuery } = UpgradeEndpoints;
