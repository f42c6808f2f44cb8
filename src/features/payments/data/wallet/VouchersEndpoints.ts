import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import { orFindOut } from '@/app/cache/lost_answers/orFindOut';
import { CHANGES_UNHEARD, VoucherApiTag } from '@/app/cache/tags';
import type { SDK, TimeLimitedVoucher } from '@/backend_client';

import { haveReceipts, isGift, markOf, movementsSince, readMovements } from './movements';
import { purchaseRecord } from './purchaseRecord';

/** Reads the movements, and how many vouchers expire: those are listed apart, and may not be among the movements. */
const readCredits = async (sdk: SDK) => {
  const [movements, { timeLimited = [] }] = await Promise.all([
    readMovements(sdk),
    sdk.vouchers().getProfileVouchers({}),
  ]);
  return { movements, expiring: timeLimited.length };
};

export const VouchersEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    /** Redeems a voucher. The new balance arrives as an event. */
    redeemVoucher: build.mutation<null, { voucher: string }>({
      queryFn: fromBackend(async (sdk, payload, { dispatch }) => {
        // Sent even if the wallet can't be read: a voucher can't be credited twice.
        const before = await readCredits(sdk).catch(() => undefined);
        const isCredited = async () => {
          const { movements, expiring } = await readCredits(sdk);
          return (
            before &&
            (movementsSince(before.movements.map(markOf), movements).some(isGift) || expiring > before.expiring)
          );
        };
        await orFindOut<unknown>(
          sdk.payment().createProfileRedeemVoucher({ payload }),
          async () => (await isCredited()) || undefined,
        );
        // Without receipts, this credit may be taken for that of an unanswered purchase, which is then given up.
        if (!before || !haveReceipts(before.movements)) dispatch(purchaseRecord.loseTrace());
        return null;
      }),
      // A read that is under way may not know of the credit yet.
      invalidatesTags: [VoucherApiTag.ProfileVouchers],
    }),

    getProfileVouchers: build.query<{ timeLimited?: TimeLimitedVoucher[] }, void>({
      queryFn: fromBackend((sdk) => sdk.vouchers().getProfileVouchers({})),
      providesTags: [VoucherApiTag.ProfileVouchers, CHANGES_UNHEARD],
    }),
  }),
});

export const { useRedeemVoucherMutation, useGetProfileVouchersQuery } = VouchersEndpoints;
