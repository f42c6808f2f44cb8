import { api } from '@/app/cache/api';
import { fromBackend, withRetries } from '@/app/cache/fromBackend';
import { TermsApiTag } from '@/app/cache/tags';
import type { AppThunk } from '@/app/state/AppDispatch';
import type { Html, Term, TermConsentMap } from '@/backend_client';
import { OperatorStorage } from '@/features/operator_country/data/state/OperatorStorage';

/** Under this key several screens follow one consent. */
export const TermsCacheKeys = Object.freeze({ Consent: 'consent' } as const);

export const TermsEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getTerms: build.query<Term[], void>({
      queryFn: fromBackend((sdk) =>
        sdk.content().getTerms({ operatorCountry: OperatorStorage.getOperatorCountry() ?? '' }),
      ),
      providesTags: [TermsApiTag.Terms],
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
      onQueryStarted: ({ terms }, { dispatch }) => dispatch(updateTermsConsentRequiredCache(terms)),
    }),
  }),
});

export const { useGetTermsQuery, useLoadTermContentQuery, useConsentMutation } = TermsEndpoints;
/** @public */
export const { useLazyGetTermsQuery } = TermsEndpoints;

/** A refusal is an answer too: none of these versions is asked about again. */
export const updateTermsConsentRequiredCache =
  (answers: TermConsentMap): AppThunk =>
  (dispatch) => {
    dispatch(
      TermsEndpoints.util.updateQueryData('getTerms', undefined, (terms) =>
        terms
          .filter(({ version_id }) => Object.hasOwn(answers, version_id))
          .forEach((term) => {
            term.consent_required = false;
          }),
      ),
    );
  };
