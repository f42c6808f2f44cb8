import type { ReactNode } from 'react';

import { ItemsGroup, useTheme } from '@/design_system';

/** Rows that make one card, with a hairline between them. */
export const WidgetCard = ({ children }: { children: ReactNode }) => (
  <ItemsGroup rowGap={useTheme().theme.spacingItemsGroup}>{children}</ItemsGroup>
);
