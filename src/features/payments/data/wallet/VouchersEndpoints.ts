import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import { VoucherApiTag } from '@/app/cache/tags';
import type { TimeLimitedVoucher } from '@/backend_client';

export const VouchersEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    /** The new balance arrives as an event. */
    redeemVoucher: build.mutation<null, { voucher: string }>({
      queryFn: fromBackend(async (sdk, payload) => {
        await sdk.payment().createProfileRedeemVoucher({ payload });
        return null;
      }),
    }),

    getProfileVouchers: build.query<{ timeLimited?: TimeLimitedVoucher[] }, void>({
      queryFn: fromBackend((sdk) => sdk.vouchers().getProfileVouchers({})),
      providesTags: [VoucherApiTag.ProfileVouchers],
    }),
  }),
});

export const { useRedeemVoucherMutation, useGetProfileVouchersQuery } = VouchersEndpoints;
