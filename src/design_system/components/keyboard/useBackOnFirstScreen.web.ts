import { useEffect, useEffectEvent } from 'react';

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

/** Takes the browser's Back, which would leave the app from here, for as long as the component is there. */
export const useBackOnFirstScreen = (onBack: () => void): void => {
  const back = useEffectEvent(onBack);
  useEffect(() => {
    const entry = (history.state ?? {}) as Entry;
    if (!twinned.has(entry.id)) {
      twinned.add(entry.id);
      history.replaceState({ ...entry, hasTwin: true }, '');
      history.pushState(entry, '');
    }
    taker = () => back();
    return () => {
      taker = undefined;
    };
  }, []);
};
