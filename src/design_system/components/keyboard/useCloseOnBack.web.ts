import { useEffect, useEffectEvent, useRef } from 'react';

import type { Layer } from './useCloseOnBack';

// An open layer puts a twin above the screen's entry in the browser's history, for Back to take away. This code never
// removes a twin: a step through the history takes time, and the navigation may make one of its own meanwhile.

interface Entry {
  /** The id that the navigation gives an entry; its twin has the same. */
  id?: string;
  hasTwin?: boolean;
}

const twinned = new Set<Entry['id']>();
/** How to close the open layer of the screen in view, and the id of that screen's entry. */
let taker: { id: Entry['id']; close: () => void } | undefined;

window.addEventListener(
  'popstate',
  (event) => {
    const { hasTwin, ...entry } = (event.state ?? {}) as Entry;
    if (!hasTwin) return;
    event.stopImmediatePropagation();
    history.replaceState(entry, '');
    twinned.delete(entry.id);
    // On the way back from another screen, that screen's entry may have a twin, too.
    if (taker?.id === entry.id) taker?.close();
    else history.back();
  },
  { capture: true },
);

export const useCloseOnBack = (onClose: () => void, { isOpen, isInView }: Layer): void => {
  const id = useRef<Entry['id']>(undefined);
  // Not added when the screen comes back into view: the history is still on its way to the screen's entry then.
  const addTwin = useEffectEvent(() => {
    const entry = (history.state ?? {}) as Entry;
    if (!isInView) return;
    id.current = entry.id;
    if (twinned.has(entry.id)) return;
    twinned.add(entry.id);
    history.replaceState({ ...entry, hasTwin: true }, '');
    history.pushState(entry, '');
  });
  useEffect(() => {
    if (isOpen) addTwin();
  }, [isOpen]);

  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (!isOpen || !isInView) return undefined;
    const own = { id: id.current, close: () => close() };
    taker = own;
    const onKeyDown = ({ key }: KeyboardEvent) => key === 'Escape' && close();
    window.addEventListener('keydown', onKeyDown);
    return () => {
      window.removeEventListener('keydown', onKeyDown);
      if (taker === own) taker = undefined;
    };
  }, [isOpen, isInView]);
};
