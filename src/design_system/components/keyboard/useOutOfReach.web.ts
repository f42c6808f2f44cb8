import { useLayoutEffect, type RefObject } from 'react';
import type { View } from 'react-native';

/** Keeps the Tab key away from a view that is out of sight: the browser would scroll it into sight. */
export const useOutOfReach = (view: RefObject<View | null>, isOut: boolean): void =>
  // Runs before anything in the view asks for the focus.
  useLayoutEffect(() => {
    const element: unknown = view.current;
    if (element instanceof HTMLElement) element.toggleAttribute('inert', isOut);
  }, [view, isOut]);
