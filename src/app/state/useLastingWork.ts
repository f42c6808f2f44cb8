import { useCallback, useSyncExternalStore } from 'react';

import { userStay } from './userStay';

const works = new Map<string, symbol>();
const listeners = new Set<() => void>();
const tell = () => listeners.forEach((listener) => listener());
userStay.atEachEnd(() => {
  works.clear();
  tell();
});

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

const runAlone = async (subject: string, work: () => Promise<unknown>): Promise<void> => {
  if (works.has(subject)) return;
  const mark = Symbol(subject);
  works.set(subject, mark);
  tell();
  try {
    await work();
  } finally {
    if (works.get(subject) === mark) works.delete(subject);
    tell();
  }
};

/** Whether anything is under way that the user has begun, on whatever screen. */
export const isAnyWorkLasting = (): boolean => works.size > 0;

/**
 * Like `useOneAtATime`, for work that goes on when its screen is left: a screen that opens again shows that it is busy,
 * and no other work on the same subject begins meanwhile.
 */
export const useLastingWork = (subject: string) => ({
  isRunning: useSyncExternalStore(subscribe, () => works.has(subject)),
  alone: useCallback((work: () => Promise<unknown>) => runAlone(subject, work), [subject]),
});
