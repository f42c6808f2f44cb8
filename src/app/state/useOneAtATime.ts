import { useState } from 'react';

const oneAtATime = () => {
  let isRunning = false;
  return async (work: () => Promise<unknown>): Promise<void> => {
    if (isRunning) return;
    isRunning = true;
    try {
      await work();
    } finally {
      isRunning = false;
    }
  };
};

/** Runs what it is given, unless the last is still under way. A busy button can't do that: a second press may come before it is drawn. */
export const useOneAtATime = () => useState(oneAtATime)[0];
