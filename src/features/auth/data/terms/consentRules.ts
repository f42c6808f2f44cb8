import { type GlobalSettings, type Term, TermType } from '@/backend_client';

import type { AuthenticationState } from '../state/authenticationSlice';

interface Guest {
  isAuthenticationSkipped: AuthenticationState['isAuthenticationSkipped'];
  hasAcceptedTerms: boolean;
  /** `undefined` until the terms are read. */
  terms: readonly Term[] | undefined;
  settings: Partial<GlobalSettings>;
}

/** Some operators let guests look around only after they have accepted the terms. */
export const mustGuestAcceptTerms = ({ isAuthenticationSkipped, hasAcceptedTerms, terms, settings }: Guest): boolean =>
  isAuthenticationSkipped &&
  !hasAcceptedTerms &&
  Boolean(settings.features?.terms?.isTOUEnabledForUnregisteredUsers) &&
  Boolean(terms?.length);

/** The terms of purchases are left out: a purchase asks for its own. */
const comesWithAccount = ({ type }: Term): boolean => type === TermType.Signup || type === TermType.Marketing;

/** The terms to ask about: a signed-in user about those that have changed, others about all that an account needs. */
export const termsToAsk = (terms: readonly Term[], isAuthenticated: boolean): Term[] =>
  terms
    .filter(comesWithAccount)
    .filter(({ type, consent_required, show_on_signup }) =>
      isAuthenticated ? consent_required : type === TermType.Signup || show_on_signup,
    );

export const mustUserConsentAnew = (isAuthenticated: boolean, terms: readonly Term[] = []): boolean =>
  isAuthenticated && termsToAsk(terms, true).length > 0;
