import { HeaderTitleBack } from '@/shared/headers/HeaderTitleBack';

import type { StackHeaderProps } from './StackRoutes';

/** A header without a way back: for screens whose own buttons lead on. */
export const TitleHeader = ({ options, route }: StackHeaderProps) => (
  <HeaderTitleBack options={options} route={route} />
);
