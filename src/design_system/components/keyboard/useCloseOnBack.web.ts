import { useEffect, useEffectEvent, useRef } from 'react';

import type { Layer } from './useCloseOnBack';

// An open layer puts a twin above the screen's entry in the browser's history, for Back to take away. This code never
// removes a twin: a step through the history takes time, and the navigation may make one of its own meanwhile.

interface Entry {
  /** The id that the navigation gives an entry; its twin has the same. */
  id?: string;
  hasTwin?: boolean;
}

/** How many twins an entry has, by its id. */
const twins = new Map<Entry['id'], number>();
/** How to close each open layer of the screen in view, the topmost last, and the id of that screen's entry. */
const takers = new Set<{ id: Entry['id']; close: () => void }>();
const takersOf = (entry: Entry) => [...takers].filter(({ id }) => id === entry.id);

window.addEventListener(
  'popstate',
  (event) => {
    const { hasTwin, ...entry } = (event.state ?? {}) as Entry;
    if (!hasTwin) return;
    event.stopImmediatePropagation();
    history.replaceState(entry, '');
    twins.set(entry.id, (twins.get(entry.id) ?? 1) - 1);
    const top = takersOf(entry).at(-1);
    // On the way back from another screen, that screen's entry may have a twin, too.
    if (!top) return history.back();
    // While it slides away, the next press is for the layer below.
    takers.delete(top);
    top.close();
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
    const count = twins.get(entry.id) ?? 0;
    // One that a closed layer has left serves the next.
    if (count > takersOf(entry).length) return;
    twins.set(entry.id, count + 1);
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
    takers.add(own);
    const onKeyDown = ({ key }: KeyboardEvent) => key === 'Escape' && close();
    window.addEventListener('keydown', onKeyDown);
    return () => {
      window.removeEventListener('keydown', onKeyDown);
      takers.delete(own);
    };
  }, [isOpen, isInView]);
};
