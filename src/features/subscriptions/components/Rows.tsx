import type { ComponentProps } from 'react';

import { ItemsGroup, useTheme } from '@/design_system';

/** Rows that belong together, below or beside each other. */
export const Rows = (group: ComponentProps<typeof ItemsGroup>) => {
  const { theme } = useTheme();
  return <ItemsGroup rowGap={theme.spacingItemsGroup} columnGap={theme.spacingItemsGroup} {...group} />;
};
