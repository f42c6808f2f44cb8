import type { View } from 'react-native';

import { stopsIn } from './stopsIn';

/** Before something goes away that has the keyboard's focus: the next control takes it, else the last one before. */
export const handFocusOn = (leaving: View | null): void => {
  const element: unknown = leaving;
  // A finger would open the keyboard of a field that got the focus.
  if (!(element instanceof HTMLElement) || !element.querySelector(':focus-visible')) return;
  const stops = stopsIn(document).filter(
    (stop) => !element.contains(stop) && stop.getClientRects().length > 0 && !stop.closest('[inert]'),
  );
  const isAfter = (stop: HTMLElement) =>
    Boolean(element.compareDocumentPosition(stop) & Node.DOCUMENT_POSITION_FOLLOWING);
  (stops.find(isAfter) ?? stops.at(-1))?.focus({ preventScroll: true });
};
