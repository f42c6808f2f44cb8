import { useEffect, useEffectEvent } from 'react';

import type { Layer } from './useBackOnFirstScreen';

// The screen's entry in the history gets a twin above it, which Back takes away. The twin is never taken away by us:
// a step through the history takes its time, and the navigation may make one of its own meanwhile.

interface Entry {
  /** The navigation's; twins share it. */
  id?: string;
  hasTwin?: boolean;
}

const twinned = new Set<Entry['id']>();
let taker: (() => void) | undefined;

window.addEventListener(
  'popstate',
  (event) => {
    const { hasTwin, ...entry } = (event.state ?? {}) as Entry;
    if (!hasTwin) return;
    event.stopImmediatePropagation();
    history.replaceState(entry, '');
    twinned.delete(entry.id);
    if (taker) taker();
    else history.back();
  },
  { capture: true },
);

export const useBackOnFirstScreen = (onBack: () => void, { isOpen, isInView }: Layer): void => {
  // Not when the screen comes back into view: the history is then still on its way to it.
  const addTwin = useEffectEvent(() => {
    const entry = (history.state ?? {}) as Entry;
    if (!isInView || twinned.has(entry.id)) return;
    twinned.add(entry.id);
    history.replaceState({ ...entry, hasTwin: true }, '');
    history.pushState(entry, '');
  });
  useEffect(() => {
    if (isOpen) addTwin();
  }, [isOpen]);

  const back = useEffectEvent(onBack);
  useEffect(() => {
    if (!isOpen || !isInView) return undefined;
    taker = () => back();
    return () => {
      taker = undefined;
    };
  }, [isOpen, isInView]);
};
