import type { ReactNode } from 'react';

export interface AboveSheetsProps {
  isShown: boolean;
  /** From the window's upper edge, where the children don't have their place yet. */
  top: number;
  children: ReactNode;
}
