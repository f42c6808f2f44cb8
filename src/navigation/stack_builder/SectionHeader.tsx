import { HeaderTitleBack } from '@/shared/headers/HeaderTitleBack';

import type { StackHeaderProps } from './StackRoutes';
import { useBackToMenu } from './useBackToMenu';

/** For the stacks that the menu opens. */
export const SectionHeader = ({ closes, ...header }: StackHeaderProps) => (
  <HeaderTitleBack {...header} icon={closes ? 'x' : undefined} onBackPress={useBackToMenu(header)} />
);
