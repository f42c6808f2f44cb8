import { createContext, type ReactNode, use } from 'react';

/** Whether the screen is an iPhone's sheet: it begins below the window's upper edge, and ends with the window. */
export const InSheet = createContext(false);

interface Props {
  isSheet: boolean;
  children: ReactNode;
}

/** Stands around a screen, which may hold further screens. */
export const Sheet = ({ isSheet, children }: Props) => <InSheet value={use(InSheet) || isSheet}>{children}</InSheet>;
