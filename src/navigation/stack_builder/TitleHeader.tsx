import { HeaderTitleBack } from '@/shared/headers/HeaderTitleBack';

import type { StackHeaderProps } from './StackRoutes';

/** For screens that the user leaves by what they offer themselves. */
export const TitleHeader = ({ options, route }: StackHeaderProps) => (
  <HeaderTitleBack options={options} route={route} />
);
