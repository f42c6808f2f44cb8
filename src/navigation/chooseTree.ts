interface Situation {
  isUpgradeRequired: boolean;
  isAuthenticated: boolean;
  isAuthenticationSkipped: boolean;
  shouldAdHocConsentTerms: boolean;
  shouldReConsentTerms: boolean;
  /** New terms wait while this holds: they would stand before the way to stop the car. */
  isWithSession: boolean;
  shouldShowPostSignUpFlow: boolean;
}

export type Tree = 'upgrade' | 'signIn' | 'guestTerms' | 'newTerms' | 'userSetup' | 'main';

/** Which part of the app to show. What has to be answered before the main area comes first. */
export const chooseTree = (situation: Situation): Tree => {
  if (situation.isUpgradeRequired) return 'upgrade';
  if (!situation.isAuthenticated && !situation.isAuthenticationSkipped) return 'signIn';
  if (situation.shouldAdHocConsentTerms && !situation.isWithSession) return 'guestTerms';
  if (situation.shouldReConsentTerms && !situation.isWithSession) return 'newTerms';
  return situation.shouldShowPostSignUpFlow ? 'userSetup' : 'main';
};
