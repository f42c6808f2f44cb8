import { createContext, createRef, type RefObject, useContext } from 'react';

export interface LeftDrawer {
  openDrawer(): void;
  closeDrawer(): void;
}

/** Holds the home drawer once it is on screen. */
export const leftDrawer = createRef<LeftDrawer>();

/** Gives the drawer to the screens, so that any of them can open and close it. */
export const LeftDrawerContext = createContext<RefObject<LeftDrawer | null> | null>(null);

export const useLeftDrawer = (): RefObject<LeftDrawer | null> | null => useContext(LeftDrawerContext);
