import { NavigationContext } from '@react-navigation/core';
import { useContext, useEffect, useEffectEvent, type RefObject } from 'react';
import type { View } from 'react-native';

import { stopsIn } from './stopsIn';

/**
 * While the view is there, the Tab key stays inside it and Escape closes it; afterwards the focus
 * is back where it was.
 */
export const useFocusInside = (dialog: RefObject<View | null>, onEscape: () => void): void => {
  const escape = useEffectEvent(onEscape);

  // On return to the screen by a tab, the focus is on that tab, where Escape would close nothing.
  const screen = useContext(NavigationContext);
  useEffect(
    () =>
      screen?.addListener('focus', () => {
        const element: unknown = dialog.current;
        if (element instanceof HTMLElement && !element.contains(document.activeElement))
          element.focus({ preventScroll: true });
      }),
    [dialog, screen],
  );

  useEffect(() => {
    const element: unknown = dialog.current;
    if (!(element instanceof HTMLElement)) return undefined;
    const before = document.activeElement;
    if (!element.contains(before)) element.focus({ preventScroll: true });

    const onKeyDown = (event: KeyboardEvent) => {
      if (event.key === 'Escape') {
        event.stopPropagation();
        escape();
      }
      if (event.key !== 'Tab') return;
      const stops = stopsIn(element);
      const first = stops[0] ?? element;
      const last = stops.at(-1) ?? element;
      const isLeaving = event.shiftKey
        ? document.activeElement === first || document.activeElement === element
        : document.activeElement === last;
      if (!isLeaving) return;
      event.preventDefault();
      (event.shiftKey ? last : first).focus();
    };
    // Not by React's events: a list that opens above the dialog would send its keys here, too.
    element.addEventListener('keydown', onKeyDown);
    // The element that had the focus may have been covered or removed: then nothing has the focus.
    const takeBack = (event: KeyboardEvent) => {
      if (event.target !== document.body) return;
      element.focus({ preventScroll: true });
      // A covered dialog can't take the focus.
      if (document.activeElement === element) onKeyDown(event);
    };
    document.addEventListener('keydown', takeBack);
    return () => {
      element.removeEventListener('keydown', onKeyDown);
      document.removeEventListener('keydown', takeBack);
      // If the user is already pressing something else, taking the focus from there would lose the press.
      const isFree = document.activeElement === document.body || element.contains(document.activeElement);
      if (isFree && before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, [dialog]);
};
