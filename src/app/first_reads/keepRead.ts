import type { AppDispatch } from '@/app/state/AppDispatch';
import type { RootState } from '@/app/state/RootState';

import type { DueRead } from './firstReads';

export interface Store {
  dispatch: AppDispatch;
  getState: () => RootState;
  subscribe: (listener: () => void) => () => void;
}

/** Makes the reads that are due, and keeps their answers in the cache for as long. Returns a function that ends this. */
export const keepRead = (store: Store, selectReads: (state: RootState) => readonly DueRead[]): (() => void) => {
  const kept = new Map<string, () => void>();
  const update = () => {
    const questions = selectReads(store.getState()).map((read) => read.question);
    for (const { key, ask } of questions) {
      if (kept.has(key)) continue;
      // Asking changes the store, which leads back here.
      kept.set(key, () => undefined);
      kept.set(key, store.dispatch(ask()).unsubscribe);
    }
    const due = new Set(questions.map(({ key }) => key));
    for (const [key, drop] of kept) {
      if (due.has(key)) continue;
      kept.delete(key);
      drop();
    }
  };
  const unsubscribe = store.subscribe(update);
  update();
  return () => {
    unsubscribe();
    kept.forEach((drop) => drop());
  };
};
