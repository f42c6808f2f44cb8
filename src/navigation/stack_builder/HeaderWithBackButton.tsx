import { HeaderTitleBack } from '@/shared/headers/HeaderTitleBack';

import type { StackHeaderProps } from './StackRoutes';

/** Its button leads one screen back, wherever the screen stands. */
export const HeaderWithBackButton = ({ closes, navigation, ...header }: StackHeaderProps) => (
  <HeaderTitleBack {...header} icon={closes ? 'x' : undefined} onBackPress={() => navigation.goBack()} />
);
