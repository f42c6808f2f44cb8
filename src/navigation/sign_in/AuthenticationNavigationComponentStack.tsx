import { useEffect } from 'react';

import { AuthenticationType } from '@/backend_client';
import { useLoginType } from '@/features/auth/data/login/useLoginType';
import { useShouldShowLogout } from '@/features/auth/data/logout/useShouldShowLogout';
import { crashReporter } from '@/platform/crash_reports/crashReporter';
import { GenericWebViewHeader } from '@/shared/web_pages/GenericWebViewHeader';

import { AppStack } from '../stack_builder/AppStack';
import { HeaderWithBackButton } from '../stack_builder/HeaderWithBackButton';
import type { StackRoutes } from '../stack_builder/StackRoutes';
import { TitleHeader } from '../stack_builder/TitleHeader';
import { useFirstSignInScreen } from './useFirstSignInScreen';

const routes = (shouldShowLogout: boolean): StackRoutes => ({
  SelectOperatorCountry: { header: false },
  Login: { header: false },
  ...(shouldShowLogout && { Logout: { header: false } }),
  WelcomeBack: { header: false },
  LoginLinkConfirmation: { header: false },
  PendingLoginLink: { header: false },
  ResetPassword: {},
  SsoAuth0Login: { header: false },
  SsoTuvoLogin: { header: false },
  ForgottenPassword: {},
  SignUp: { header: false },
  Terms: { presentation: 'modal', closes: true },
  TermsOfService: { title: 'accept-terms-of-use:title', presentation: 'modal', closes: true },
  AdHocTerms: { title: () => 'Terms of Service', header: TitleHeader },
  GenericWebView: { header: GenericWebViewHeader },
  ReceiptPortal: {},
  EmbeddedWebApp: { header: false },
});

/** The screens of the sign-in and the sign-up. */
export const AuthenticationNavigationComponentStack = () => {
  const firstScreen = useFirstSignInScreen();
  const { loginType, ssoProviderType } = useLoginType();
  const shouldShowLogoutScreen = useShouldShowLogout();

  useEffect(() => {
    if (loginType === AuthenticationType.Sso)
      crashReporter.leaveBreadcrumb(`SSO (${ssoProviderType ?? 'Unknown'}) - screen mounted`);
  }, [loginType, ssoProviderType]);

  return <AppStack routes={routes(shouldShowLogoutScreen)} header={HeaderWithBackButton} initialRoute={firstScreen} />;
};
