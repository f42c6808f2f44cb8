interface Situation {
  isUpgradeRequired: boolean;
  isAuthenticated: boolean;
  isAuthenticationSkipped: boolean;
  shouldAdHocConsentTerms: boolean;
  shouldReConsentTerms: boolean;
  shouldShowPostSignUpFlow: boolean;
}

export type Tree = 'upgrade' | 'signIn' | 'guestTerms' | 'newTerms' | 'userSetup' | 'main';

/** Which part of the app the user is in: what stands before the main area comes first. */
export const chooseTree = (situation: Situation): Tree => {
  if (situation.isUpgradeRequired) return 'upgrade';
  if (!situation.isAuthenticated && !situation.isAuthenticationSkipped) return 'signIn';
  if (situation.shouldAdHocConsentTerms) return 'guestTerms';
  if (situation.shouldReConsentTerms) return 'newTerms';
  return situation.shouldShowPostSignUpFlow ? 'userSetup' : 'main';
};
