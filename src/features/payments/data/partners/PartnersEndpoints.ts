import { afterSuccess } from '@/app/cache/afterSuccess';
import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import { PartnerApiTag, PaymentApiTag } from '@/app/cache/tags';
import type { Partner, PartnerInvitation } from '@/backend_client';

/** A partner may pay for the user's charging: a new one brings a new payment method. */
const refreshPaymentMethods = afterSuccess(PaymentApiTag.GetPayments);

export const PartnersEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    /** `code` comes from the link in the invitation. */
    acceptPartnerInvite: build.mutation<PartnerInvitation, { code: string }>({
      queryFn: fromBackend((sdk, payload) => sdk.partners().createProfileAcceptInvite({ payload })),
      invalidatesTags: refreshPaymentMethods,
    }),

    getPartners: build.query<Partner[], void>({
      queryFn: fromBackend((sdk) => sdk.partners().getPartners({})),
      providesTags: [PartnerApiTag.Partners],
    }),

    updateProfilePartners: build.mutation<null, { partnerId: Partner['id'] }>({
      queryFn: fromBackend(async (sdk, payload) => {
        await sdk.partners().replaceProfilePartners({ payload });
        return null;
      }),
      invalidatesTags: refreshPaymentMethods,
    }),
  }),
});

export const { useAcceptPartnerInviteMutation, useGetPartnersQuery, useUpdateProfilePartnersMutation } =
  PartnersEndpoints;
