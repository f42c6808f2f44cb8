/*
 * Builds a stack from the sign-up steps that the store still lists, under a header whose button
 * closes them all.
 */
import type { ScreenName } from '@/app/routes/ScreenName';
import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { resetPostSignUpFlow, selectStepsPostSignUpFlow } from '@/features/profile/data/userSetupSlice';
import { HeaderTitleBack } from '@/shared/headers/HeaderTitleBack';

import { AppStack } from '../stack_builder/AppStack';
import type { StackHeaderProps, StackRoute, StackRoutes } from '../stack_builder/StackRoutes';
import { PaymentsStackComponent } from '../stacks/PaymentsStackComponent';

/**
 * The button doesn't go one step back: it resets the whole flow in the store, whichever step is
 * shown.
 */
const ClosingHeader = ({ options, route }: StackHeaderProps) => {
  const dispatch = useAppDispatch();
  return (
    <HeaderTitleBack
      options={options}
      route={route}
      icon="x"
      onBackPress={() => dispatch(resetPostSignUpFlow())}
      titleTestId="user-setup-navigation-header"
      buttonTestId="user-setup-navigation-close-button"
    />
  );
};

/**
 * This order is kept in the routes, whatever the order in the store: 'PaymentsStack' and
 * 'AddPartner' left there give 'AddPartner' first.
 */
const steps: [ScreenName, StackRoute][] = [
  ['AddPartner', {}],
  ['UserDetails', { title: 'profile:details' }],
  ['PaymentsStack', { navigator: PaymentsStackComponent, header: false }],
];

/** The steps that are left after a sign-up. Closing them leads into the app at once. */
export const UserSetupNavigationComponent = () => {
  const open = useAppSelector(selectStepsPostSignUpFlow);
  // An empty list stands for all three steps, not for none.
  const routes: StackRoutes = Object.fromEntries(
    open.length === 0 ? steps : steps.filter(([name]) => open.includes(name)),
  );
  return <AppStack routes={routes} header={ClosingHeader} />;
};
