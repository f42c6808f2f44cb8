import { useEffect } from 'react';

import type { AppDispatch } from '@/app/state/AppDispatch';
import { resetAppStateBackToForeground, setCurrentAppState } from '@/app/state/genericAppState';
import { store } from '@/app/store/store';
import {
  type ApplicationState,
  currentApplicationState,
  onApplicationStateChange,
} from '@/platform/application_state/applicationState';

/** Keeps the store's application state; a return to the foreground is flagged for one turn of the event loop. */
export const followApplicationState = (
  dispatch: AppDispatch,
  onChange: typeof onApplicationStateChange,
): (() => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const take = (state: ApplicationState) => {
    clearTimeout(timer);
    dispatch(setCurrentAppState(state));
    timer = setTimeout(() => dispatch(resetAppStateBackToForeground()), 0);
  };
  // The app may have come to the front since the store was made.
  take(currentApplicationState());
  const unsubscribe = onChange(take);
  return () => {
    unsubscribe();
    clearTimeout(timer);
  };
};

/** For the application root, which stands outside of the store's provider. */
export const useGlobalAppState = (): void =>
  useEffect(() => followApplicationState(store.dispatch, onApplicationStateChange), []);
