import { HeaderTitleBack } from '@/shared/headers/HeaderTitleBack';

import type { StackHeaderProps } from './StackRoutes';

/** Leads one screen back, wherever it stands. */
export const HeaderWithBackButton = ({ closes, navigation, ...header }: StackHeaderProps) => (
  <HeaderTitleBack {...header} icon={closes ? 'x' : undefined} onBackPress={() => navigation.goBack()} />
);
