import { afterSuccess } from '@/app/cache/afterSuccess';
import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import { type FilledForm, intoLatest } from '@/app/cache/intoLatest';
import { ElectricityTaxReimbursementApiTag } from '@/app/cache/tags';
import type { BankDetails, CurrentReimbursement, ReimbursementReport } from '@/backend_client';

/** Tax that the operator pays back for charging at home. */
const ElectricityTaxReimbursementEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getCurrentReimbursement: build.query<CurrentReimbursement, void>({
      queryFn: fromBackend((sdk) => sdk.profile().getProfileElectricityTaxReimbursementCurrent({})),
      providesTags: [ElectricityTaxReimbursementApiTag.GetCurrentReimbursement],
    }),

    getReimbursementHistory: build.query<ReimbursementReport[], void>({
      queryFn: fromBackend((sdk) => sdk.profile().getProfileElectricityTaxReimbursementHistory({})),
      providesTags: [ElectricityTaxReimbursementApiTag.GetReimbursementHistory],
    }),

    getBankDetails: build.query<BankDetails, void>({
      queryFn: fromBackend((sdk) => sdk.profile().getProfileBankDetails({})),
      providesTags: [ElectricityTaxReimbursementApiTag.GetBankDetails],
    }),

    updateBankDetails: build.mutation<null, FilledForm<BankDetails>>({
      queryFn: fromBackend(async (sdk, form) => {
        const profile = sdk.profile();
        const payload = intoLatest(form, await profile.getProfileBankDetails({}).catch(() => ({})));
        await profile.updateProfileBankDetails({ payload });
        return null;
      }),
      invalidatesTags: afterSuccess(ElectricityTaxReimbursementApiTag.GetBankDetails),
    }),
  }),
});

export const {
  useGetCurrentReimbursementQuery,
  useGetReimbursementHistoryQuery,
  useGetBankDetailsQuery,
  useUpdateBankDetailsMutation,
} = ElectricityTaxReimbursementEndpoints;
