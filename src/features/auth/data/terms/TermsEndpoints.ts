import { api } from '@/app/cache/api';
import { fromBackend, withRetries } from '@/app/cache/fromBackend';
import { CHANGES_UNHEARD, LIST_OF_TERMS, ProfileApiTag, TermsApiTag } from '@/app/cache/tags';
import { tell } from '@/app/cache/tell';
import type { AppThunk } from '@/app/state/AppDispatch';
import type { Html, Term, TermConsentMap } from '@/backend_client';
import { OperatorStorage } from '@/features/operator_country/data/state/OperatorStorage';

/** Cache key under which several screens follow the same consent. */
export const TermsCacheKeys = Object.freeze({ Consent: 'consent' } as const);

export const TermsEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getTerms: build.query<Term[], void>({
      queryFn: fromBackend((sdk) =>
        sdk.content().getTerms({ operatorCountry: OperatorStorage.getOperatorCountry() ?? '' }),
      ),
      providesTags: [LIST_OF_TERMS, CHANGES_UNHEARD],
      extraOptions: { outlastsUser: true },
    }),

    loadTermContent: build.query<Html, string>({
      queryFn: fromBackend(async (sdk, address) => String(await sdk.get(address))),
      providesTags: [TermsApiTag.Terms],
      extraOptions: { outlastsUser: true },
    }),

    consent: build.mutation<boolean, { terms: TermConsentMap }>({
      queryFn: withRetries(
        fromBackend(async (sdk, payload) => {
          await sdk.content().createTermConsent({ payload });
          return true;
        }),
        { maxRetries: 2, subject: ({ terms }) => `consent/${Object.keys(terms).join()}` },
      ),
      // The profile tells whether the user wants news, which is one of the terms.
      invalidatesTags: [ProfileApiTag.Profile],
      onQueryStarted: ({ terms }, { dispatch, queryFulfilled }) => {
        // `catch`: if the consent doesn't get through, the user still isn't asked again at once.
        dispatch(
          updateTermsConsentRequiredCache(
            terms,
            queryFulfilled.catch(() => undefined),
          ),
        );
      },
    }),
  }),
});

export const { useGetTermsQuery, useLoadTermContentQuery, useConsentMutation } = TermsEndpoints;
/** @public */
export const { useLazyGetTermsQuery } = TermsEndpoints;

/** Marks terms as answered, so that the user isn't asked about these versions again. A "no" is an answer too. */
export const updateTermsConsentRequiredCache = (answers: TermConsentMap, until?: Promise<unknown>): AppThunk =>
  tell(
    TermsEndpoints.endpoints.getTerms,
    undefined,
    (terms) =>
      terms.map((term) => (Object.hasOwn(answers, term.version_id) ? { ...term, consent_required: false } : term)),
    { until },
  );
