import { useLayoutEffect, type RefObject } from 'react';
import type { View } from 'react-native';

/** Keeps the Tab key away from what is outside the screen: the browser would scroll it into sight. */
export const useOutOfReach = (view: RefObject<View | null>, isOut: boolean): void =>
  // Before anything in it asks for the focus.
  useLayoutEffect(() => {
    const element: unknown = view.current;
    if (element instanceof HTMLElement) element.toggleAttribute('inert', isOut);
  }, [view, isOut]);
