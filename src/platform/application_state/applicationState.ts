/*
 * Reads React Native's app state and passes on its changes; whoever listens has to call the
 * returned function to stop.
 */
import { AppState } from 'react-native';

export type ApplicationState = 'active' | 'inactive' | 'background' | 'unknown' | 'extension';

/** Android reports nothing until its first change. */
export const currentApplicationState = (): ApplicationState =>
  typeof AppState.currentState === 'string' ? AppState.currentState : 'unknown';

export const onApplicationStateChange = (listener: (state: ApplicationState) => void): (() => void) => {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
};
