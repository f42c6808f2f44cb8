import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import { VoucherApiTag } from '@/app/cache/tags';
import { type BalanceHistoryEntry, OperationTypeEnum, type SDK, type TimeLimitedVoucher } from '@/backend_client';

import { creditOnce, readMovements } from './creditOnce';

/** A voucher that expires is listed apart, and may have no row in the history. */
const readCredits = async (sdk: SDK): Promise<BalanceHistoryEntry[]> => {
  const [movements, { timeLimited = [] }] = await Promise.all([
    readMovements(sdk),
    sdk.vouchers().getProfileVouchers({}),
  ]);
  return [...movements, ...timeLimited.map(() => ({ operationType: OperationTypeEnum.Credit }))];
};

export const VouchersEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    /** The new balance arrives as an event. */
    redeemVoucher: build.mutation<null, { voucher: string }>({
      queryFn: fromBackend((sdk, payload) =>
        creditOnce<null>({
          read: () => readCredits(sdk),
          send: async () => {
            await sdk.payment().createProfileRedeemVoucher({ payload });
            return null;
          },
          answer: null,
        }),
      ),
    }),

    getProfileVouchers: build.query<{ timeLimited?: TimeLimitedVoucher[] }, void>({
      queryFn: fromBackend((sdk) => sdk.vouchers().getProfileVouchers({})),
      providesTags: [VoucherApiTag.ProfileVouchers],
    }),
  }),
});

export const { useRedeemVoucherMutation, useGetProfileVouchersQuery } = VouchersEndpoints;
