import { afterSuccess } from '@/app/cache/afterSuccess';
import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import { type FilledForm, intoLatest } from '@/app/cache/intoLatest';
import { CHANGES_UNHEARD, PcidApiTag } from '@/app/cache/tags';
import type { ContractCertificateRequest, PcIdVehicleTypeEnum } from '@/backend_client';

/** What can be changed of a PCID. */
export interface Vehicle {
  name: string;
  vehicleType: PcIdVehicleTypeEnum;
}

/** Contract certificates of vehicles that plug and charge, with the identifiers issued for them (EMAIDs). */
export const PcidEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getPcids: build.query<ContractCertificateRequest[], void>({
      queryFn: fromBackend((sdk) => sdk.certificate().getContractCertificateRequest({})),
      providesTags: [PcidApiTag.PcidList, CHANGES_UNHEARD],
    }),

    createPcid: build.mutation<ContractCertificateRequest, Vehicle & { pcId: string }>({
      queryFn: fromBackend((sdk, payload) => sdk.certificate().createContractCertificateRequest({ payload })),
      invalidatesTags: afterSuccess(PcidApiTag.PcidList),
    }),

    updatePcid: build.mutation<ContractCertificateRequest, FilledForm<Vehicle> & { provisioningCertificateId: number }>(
      {
        queryFn: fromBackend(async (sdk, { provisioningCertificateId, ...form }) => {
          const read = async () => sdk.certificate().getContractCertificateRequest({});
          const latest = (await read().catch(() => [])).find(({ id }) => id === provisioningCertificateId);
          return sdk.certificatePCID().updateContractCertificateRequest({
            provisioningCertificate: provisioningCertificateId,
            payload: intoLatest(form, latest ?? {}),
          });
        }),
        invalidatesTags: afterSuccess(PcidApiTag.PcidList, PcidApiTag.Pcid),
      },
    ),

    reissueEmaid: build.mutation<null, { emaidId: number }>({
      queryFn: fromBackend(async (sdk, { emaidId }) => {
        await sdk.certificate().createContractCertificateRequestReissueWithIdTag({ idTag: emaidId });
        return null;
      }),
      invalidatesTags: afterSuccess(PcidApiTag.PcidList),
    }),

    issueEmaid: build.mutation<null, { pcidId: number }>({
      queryFn: fromBackend(async (sdk, { pcidId }) => {
        const call = { provisioningCertificate: pcidId };
        await sdk.certificate().createContractCertificateRequestIssueWithProvisioningCertificate(call);
        return null;
      }),
      invalidatesTags: afterSuccess(PcidApiTag.PcidList),
    }),
  }),
});

export const {
  useGetPcidsQuery,
  useCreatePcidMutation,
  useUpdatePcidMutation,
  useReissueEmaidMutation,
  useIssueEmaidMutation,
} = PcidEndpoints;
