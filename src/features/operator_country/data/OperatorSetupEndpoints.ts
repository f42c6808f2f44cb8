import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import { OperatorSetupApiTag } from '@/app/cache/tags';
import type { OperatorSetup } from '@/backend_client';

export const OperatorSetupEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    operatorSetup: build.query<OperatorSetup, void>({
      queryFn: fromBackend((sdk) => sdk.settings().getSettingOperator({})),
      providesTags: [OperatorSetupApiTag.Setup],
      extraOptions: { outlastsUser: true },
    }),
  }),
});

export const { useOperatorSetupQuery } = OperatorSetupEndpoints;
/** @public */
export const { useLazyOperatorSetupQuery } = OperatorSetupEndpoints;
