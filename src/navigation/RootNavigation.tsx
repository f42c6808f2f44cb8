import type { ReactNode } from 'react';
import { StatusBar } from 'react-native';

import { useAppSelector } from '@/app/state/hooks';
import { useUpgrade } from '@/app/upgrade/useUpgrade';
import { useTheme } from '@/design_system';
import { selectShouldShowPostSignUpFlow } from '@/features/account/data';
import { selectIsAuthenticated, selectIsAuthenticationSkipped } from '@/features/auth/data';
import { useConsentTerms } from '@/features/auth/data/terms/useConsentTerms';

import { AppNavigationContainer } from './AppNavigationContainer';
import { chooseTree, type Tree } from './chooseTree';
import { LinkedNavigationContainer } from './LinkedNavigationContainer';
import { mainLinks } from './links/mainLinks';
import { signInLinks } from './links/signInLinks';
import { MainNavigationComponent } from './main/MainNavigationComponent';
import { AuthenticationNavigationComponent } from './sign_in/AuthenticationNavigationComponent';
import { AdHocTermsConsentStackComponent } from './terms/AdHocTermsConsentStackComponent';
import { TermsStackComponent } from './terms/TermsStackComponent';
import { UpgradeRequiredScreen } from './upgrade/UpgradeRequiredScreen';
import { UserSetupNavigationComponent } from './user_setup/UserSetupNavigationComponent';
import { useAndroidNativeBarStyle } from './useAndroidNativeBarStyle';

/** Each begins anew when the user comes to it: its container has its own key. */
const trees: Record<Tree, () => ReactNode> = {
  upgrade: () => <UpgradeRequiredScreen />,
  signIn: () => (
    <LinkedNavigationContainer key="signIn" links={signInLinks} leavesUnknownLink>
      <AuthenticationNavigationComponent />
    </LinkedNavigationContainer>
  ),
  guestTerms: () => (
    <AppNavigationContainer key="guestTerms">
      <AdHocTermsConsentStackComponent />
    </AppNavigationContainer>
  ),
  newTerms: () => (
    <AppNavigationContainer key="newTerms">
      <TermsStackComponent />
    </AppNavigationContainer>
  ),
  userSetup: () => (
    <AppNavigationContainer key="userSetup">
      <UserSetupNavigationComponent />
    </AppNavigationContainer>
  ),
  main: () => (
    <LinkedNavigationContainer key="main" links={mainLinks}>
      <MainNavigationComponent />
    </LinkedNavigationContainer>
  ),
};

/** The top of all screens. */
export const RootNavigation = () => {
  const { theme } = useTheme();
  const { isUpgradeRequired } = useUpgrade();
  useAndroidNativeBarStyle();
  const { shouldAdHocConsentTerms, shouldReConsentTerms } = useConsentTerms();
  const tree = chooseTree({
    isUpgradeRequired,
    isAuthenticated: useAppSelector(selectIsAuthenticated),
    isAuthenticationSkipped: useAppSelector(selectIsAuthenticationSkipped),
    shouldAdHocConsentTerms,
    shouldReConsentTerms,
    shouldShowPostSignUpFlow: useAppSelector(selectShouldShowPostSignUpFlow),
  });
  return (
    <>
      <StatusBar barStyle={theme.theme === 'DARK' ? 'light-content' : 'dark-content'} />
      {trees[tree]()}
    </>
  );
};
