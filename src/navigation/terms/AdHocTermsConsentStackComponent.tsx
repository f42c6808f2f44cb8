import { useAppDispatch } from '@/app/state/hooks';
import { setIsAuthenticationSkipped } from '@/features/auth/data/state/authenticationSlice';
import { HeaderTitleBack } from '@/shared/headers/HeaderTitleBack';

import { AppStack } from '../stack_builder/AppStack';
import { HeaderWithBackButton } from '../stack_builder/HeaderWithBackButton';
import type { StackHeaderProps, StackRoutes } from '../stack_builder/StackRoutes';

/** A guest who doesn't accept the terms goes back to the sign-in. */
const AdhocTermsHeader = ({ options, route }: StackHeaderProps) => {
  const dispatch = useAppDispatch();
  return (
    <HeaderTitleBack options={options} route={route} onBackPress={() => dispatch(setIsAuthenticationSkipped(false))} />
  );
};

const routes: StackRoutes = {
  AdHocTerms: { header: AdhocTermsHeader },
  TermsOfService: { title: 'accept-terms-of-use:title' },
};

/** Comes first where the operator lets no guest in who hasn't accepted the terms. */
export const AdHocTermsConsentStackComponent = () => <AppStack routes={routes} header={HeaderWithBackButton} />;
