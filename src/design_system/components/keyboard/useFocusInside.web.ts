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

  // Who comes back by a tab has the focus there, where Escape would close nothing.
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
    // Not through React: a list that opens above the dialog would send its keys here, too.
    element.addEventListener('keydown', onKeyDown);
    // What had the focus may have been covered, or be gone: then nothing has it.
    const takeBack = (event: KeyboardEvent) => {
      if (event.target !== document.body) return;
      element.focus({ preventScroll: true });
      // It can't have the focus as long as it is covered.
      if (document.activeElement === element) onKeyDown(event);
    };
    document.addEventListener('keydown', takeBack);
    return () => {
      element.removeEventListener('keydown', onKeyDown);
      document.removeEventListener('keydown', takeBack);
      // Who is pressing something else by now would lose that press with the focus.
      const isFree = document.activeElement === document.body || element.contains(document.activeElement);
      if (isFree && before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, [dialog]);
};
