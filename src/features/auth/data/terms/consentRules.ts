import { type GlobalSettings, type Term, TermType } from '@/backend_client';

import type { AuthenticationState } from '../state/authenticationSlice';

interface Guest {
  isAuthenticationSkipped: AuthenticationState['isAuthenticationSkipped'];
  hasAcceptedTerms: boolean;
  /** None while they are not loaded. */
  terms: readonly Term[] | undefined;
  settings: Partial<GlobalSettings>;
}

/** Some operators let nobody look around who has not accepted their terms. */
export const mustGuestAcceptTerms = ({ isAuthenticationSkipped, hasAcceptedTerms, terms, settings }: Guest): boolean =>
  isAuthenticationSkipped &&
  !hasAcceptedTerms &&
  Boolean(settings.features?.terms?.isTOUEnabledForUnregisteredUsers) &&
  Boolean(terms?.length);

/** The terms of a purchase come with the purchase; the others have changed since the user answered them. */
export const mustUserConsentAnew = (isAuthenticated: boolean, terms: readonly Term[] = []): boolean =>
  isAuthenticated &&
  terms.some(
    ({ type, consent_required }) => consent_required && (type === TermType.Signup || type === TermType.Marketing),
  );
