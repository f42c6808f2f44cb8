import { useEffect } from 'react';

import { AuthenticationType } from '@/backend_client';
import { getInitialRouteName } from '@/features/auth/data/login/getInitialRouteName';
import { useLoginType } from '@/features/auth/data/login/useLoginType';
import { useShouldShowLogout } from '@/features/auth/data/logout/useShouldShowLogout';
import { useOperator } from '@/features/operator_country/data';
import { crashReporter } from '@/platform/crash_reports/crashReporter';
import { GenericWebViewHeader } from '@/shared/web_pages/GenericWebViewHeader';

import { AppStack } from '../stack_builder/AppStack';
import { BackHeader } from '../stack_builder/BackHeader';
import type { StackRoutes } from '../stack_builder/StackRoutes';
import { TitleHeader } from '../stack_builder/TitleHeader';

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
  ReceiptPortal: { header: false },
  EmbeddedWebApp: { header: false },
});

/** The screens that lead in. */
export const AuthenticationNavigationComponentStack = () => {
  const { shouldSetupOperator } = useOperator();
  const { loginType, ssoProviderType, createdAtLoginLink, lifetimeInMinutes } = useLoginType();
  const shouldShowLogoutScreen = useShouldShowLogout();

  useEffect(() => {
    if (loginType === AuthenticationType.Sso)
      crashReporter.leaveBreadcrumb(`SSO (${ssoProviderType ?? 'Unknown'}) - screen mounted`);
  }, [loginType, ssoProviderType]);

  const wayIn = { loginType, ssoProviderType, createdAtLoginLink, lifetimeInMinutes, shouldShowLogoutScreen };
  return (
    <AppStack
      routes={routes(shouldShowLogoutScreen)}
      header={BackHeader}
      initialRoute={shouldSetupOperator ? 'SelectOperatorCountry' : getInitialRouteName(wayIn)}
    />
  );
};
