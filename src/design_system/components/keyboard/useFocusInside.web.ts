import { useEffect, useEffectEvent, type RefObject } from 'react';
import type { View } from 'react-native';

const REACHED_BY_TAB = 'a[href], button, input, select, textarea, [tabindex="0"]';

/**
 * While the view is there, the Tab key stays inside it and Escape closes it; afterwards the focus
 * is back where it was.
 */
export const useFocusInside = (dialog: RefObject<View | null>, onEscape: () => void): void => {
  const escape = useEffectEvent(onEscape);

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
      const stops = [...element.querySelectorAll<HTMLElement>(REACHED_BY_TAB)].filter((stop) => stop.tabIndex >= 0);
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
    return () => {
      element.removeEventListener('keydown', onKeyDown);
      // Who is pressing something else by now would lose that press with the focus.
      const isFree = document.activeElement === document.body || element.contains(document.activeElement);
      if (isFree && before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, [dialog]);
};
