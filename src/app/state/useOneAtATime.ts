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

/** Runs an action unless the last is under way. To disable the button isn't enough: a double press is quicker. */
export const useOneAtATime = () => useState(oneAtATime)[0];
