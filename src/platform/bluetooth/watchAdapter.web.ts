/*
 * Asks the local backend for the adapter's state, one second after each answer, and tells the
 * listener only of changes.
 */
import { askStandIn } from './askStandIn';
import { BluetoothState, type WatchAdapter } from './types';

const LOOK_EVERY = 1000;

export const watchAdapter: WatchAdapter = (listener) => {
  let isOver = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const look = async (before?: string) => {
    const told = await askStandIn<string>('adapter').catch(() => undefined);
    // Clearing the timer can't stop a request that is under way, so its late answer ends here.
    if (isOver) return;
    const state = told ?? BluetoothState.Off;
    // The first look has no state before it, so it is told even when it is 'off'.
    if (state !== before) listener(state);
    // A stand-in that has never answered never will.
    if (told ?? before) timer = setTimeout(() => void look(state), LOOK_EVERY);
  };
  void look();
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
};
