import type { AppDispatch } from '@/app/state/AppDispatch';
import { resetAppStateBackToForeground, setCurrentAppState } from '@/app/state/genericAppState';
import type { onApplicationStateChange } from '@/platform/application_state/applicationState';

/** Keeps the store's application state; a return to the foreground is flagged for one turn of the event loop. */
export const followApplicationState = (
  dispatch: AppDispatch,
  onChange: typeof onApplicationStateChange,
): (() => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const unsubscribe = onChange((state) => {
    clearTimeout(timer);
    dispatch(setCurrentAppState(state));
    timer = setTimeout(() => dispatch(resetAppStateBackToForeground()), 0);
  });
  return () => {
    unsubscribe();
    clearTimeout(timer);
  };
};
