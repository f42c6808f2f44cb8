import type { View } from 'react-native';

import { stopsIn } from './stopsIn';

/** For a view that disappears with the keyboard's focus: the next control takes the focus, else the one before. */
export const handFocusOn = (leaving: View | null): void => {
  const element: unknown = leaving;
  // Only for keyboards: after a touch, a focused field would open the phone's keyboard.
  if (!(element instanceof HTMLElement) || !element.querySelector(':focus-visible')) return;
  const stops = stopsIn(document).filter(
    (stop) => !element.contains(stop) && stop.getClientRects().length > 0 && !stop.closest('[inert]'),
  );
  const isAfter = (stop: HTMLElement) =>
    Boolean(element.compareDocumentPosition(stop) & Node.DOCUMENT_POSITION_FOLLOWING);
  (stops.find(isAfter) ?? stops.at(-1))?.focus({ preventScroll: true });
};
