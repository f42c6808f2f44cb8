import { useAppSelector } from '@/app/state/hooks';
import { useOperatorStatus } from '@/features/operator_country/data/useOperatorStatus';
import { useSettings } from '@/features/operator_settings/data/useSettings';

import { selectIsAuthenticated, selectIsAuthenticationSkipped } from '../state/authenticationSlice';
import { mustGuestAcceptTerms, mustUserConsentAnew } from './consentRules';
import { selectHasAcceptedTerms } from './termsAndPoliciesSlice';
import { useGetTermsQuery } from './TermsEndpoints';

/** Whether terms stand between the user and the app. */
export const useConsentTerms = () => {
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  // A guest who was then signed in by a login link is no guest any more.
  const isAuthenticationSkipped = useAppSelector(selectIsAuthenticationSkipped) && !isAuthenticated;
  const hasAcceptedTerms = useAppSelector(selectHasAcceptedTerms);
  const settings = useSettings();
  const { isOperatorCountryNotSelected } = useOperatorStatus();
  const { currentData: terms, isFetching } = useGetTermsQuery(undefined, { skip: isOperatorCountryNotSelected });
  return {
    shouldAdHocConsentTerms: mustGuestAcceptTerms({ isAuthenticationSkipped, hasAcceptedTerms, terms, settings }),
    shouldReConsentTerms: mustUserConsentAnew(isAuthenticated, terms),
    isFetchingTerms: isFetching,
  };
};
