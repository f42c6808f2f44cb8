import { type ReactNode, useEffect } from 'react';
import { StatusBar } from 'react-native';

import { ErrorBoundary } from '@/app/error_boundary/ErrorBoundary';
import { ErrorBoundaryLevel } from '@/app/error_boundary/ErrorBoundaryLevel';
import { useAppSelector } from '@/app/state/hooks';
import { userStay } from '@/app/state/userStay';
import { useUpgrade } from '@/app/upgrade/useUpgrade';
import { useTheme } from '@/design_system';
import { selectIsAuthenticated, selectIsAuthenticationSkipped } from '@/features/auth/data/state/authenticationSlice';
import { useConsentTerms } from '@/features/auth/data/terms/useConsentTerms';
import { selectShouldShowPostSignUpFlow } from '@/features/profile/data/userSetupSlice';

import { AppNavigationContainer } from './AppNavigationContainer';
import { chooseTree, type Tree } from './chooseTree';
import { LinkedNavigationContainer } from './LinkedNavigationContainer';
import { waitingLink } from './links/waitingLink';
import { MainNavigationComponent } from './main/MainNavigationComponent';
import { AuthenticationNavigationComponent } from './sign_in/AuthenticationNavigationComponent';
import { AdHocTermsConsentStackComponent } from './terms/AdHocTermsConsentStackComponent';
import { TermsStackComponent } from './terms/TermsStackComponent';
import { useIsWithSession } from './terms/useIsWithSession';
import { UpgradeRequiredScreen } from './upgrade/UpgradeRequiredScreen';
import { useAndroidNativeBarStyle } from './useAndroidNativeBarStyle';
import { UserSetupNavigationComponent } from './user_setup/UserSetupNavigationComponent';

const trees: Record<Tree, ReactNode> = {
  upgrade: <UpgradeRequiredScreen />,
  signIn: (
    <LinkedNavigationContainer isSignIn>
      <AuthenticationNavigationComponent />
    </LinkedNavigationContainer>
  ),
  guestTerms: (
    <AppNavigationContainer>
      <AdHocTermsConsentStackComponent />
    </AppNavigationContainer>
  ),
  newTerms: (
    <AppNavigationContainer>
      <TermsStackComponent />
    </AppNavigationContainer>
  ),
  userSetup: (
    <AppNavigationContainer>
      <UserSetupNavigationComponent />
    </AppNavigationContainer>
  ),
  main: (
    <LinkedNavigationContainer>
      <MainNavigationComponent />
    </LinkedNavigationContainer>
  ),
};

/** The top of all screens. */
export const RootNavigation = () => {
  const { theme } = useTheme();
  const { isUpgradeRequired } = useUpgrade();
  useAndroidNativeBarStyle();
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  // A link that waited for a user who leaves would else open for the next one.
  useEffect(() => (isAuthenticated ? userStay.atEachEnd(waitingLink.forget) : undefined), [isAuthenticated]);
  const { shouldAdHocConsentTerms, shouldReConsentTerms } = useConsentTerms();
  const tree = chooseTree({
    isUpgradeRequired,
    isAuthenticated,
    isAuthenticationSkipped: useAppSelector(selectIsAuthenticationSkipped),
    shouldAdHocConsentTerms,
    shouldReConsentTerms,
    isWithSession: useIsWithSession(),
    shouldShowPostSignUpFlow: useAppSelector(selectShouldShowPostSignUpFlow),
  });
  const opensLinks = tree === 'signIn' || tree === 'main';
  useEffect(() => (opensLinks ? undefined : waitingLink.collect()), [opensLinks]);
  return (
    <>
      <StatusBar barStyle={theme.theme === 'DARK' ? 'light-content' : 'dark-content'} />
      {/* With a key, each tree begins anew when the user comes to it. */}
      <ErrorBoundary key={tree} name="RootNavigation" level={ErrorBoundaryLevel.Navigation}>
        {trees[tree]}
      </ErrorBoundary>
    </>
  );
};
