import { HeaderTitleBack } from '@/shared/headers/HeaderTitleBack';

import { isFirstScreen } from './isFirstScreen';
import type { StackHeaderProps } from './StackRoutes';

/** For the stacks of the tabs: from their first screen there is nowhere to go back to. */
export const TabHeader = ({ closes, ...header }: StackHeaderProps) => (
  <HeaderTitleBack
    {...header}
    icon={closes ? 'x' : undefined}
    onBackPress={isFirstScreen(header) ? undefined : () => header.navigation.goBack()}
  />
);
