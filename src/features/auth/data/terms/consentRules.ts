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

/** Those of a purchase come with the purchase. */
const comesWithAccount = ({ type }: Term): boolean => type === TermType.Signup || type === TermType.Marketing;

/** What to ask on the terms step: of a user what has changed since they answered, of others what an account needs. */
export const termsToAsk = (terms: readonly Term[], isAuthenticated: boolean): Term[] =>
  terms
    .filter(comesWithAccount)
    .filter(({ type, consent_required, show_on_signup }) =>
      isAuthenticated ? consent_required : type === TermType.Signup || show_on_signup,
    );

export const mustUserConsentAnew = (isAuthenticated: boolean, terms: readonly Term[] = []): boolean =>
  isAuthenticated && termsToAsk(terms, true).length > 0;
