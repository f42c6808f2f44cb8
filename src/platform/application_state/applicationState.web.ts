/*
 * Derives the app's state from the page's visibility, so only 'background' and 'active' occur
 * here. Without a page the state is 'active', and listening does nothing.
 */
import type { ApplicationState } from './applicationState';

export type { ApplicationState };

/** Node has no page that could be hidden. */
const page = globalThis.document as Document | undefined;

export const currentApplicationState = (): ApplicationState =>
  page?.visibilityState === 'hidden' ? 'background' : 'active';

export const onApplicationStateChange = (listener: (state: ApplicationState) => void): (() => void) => {
  // The event carries no state, so it is read anew each time.
  const tell = () => listener(currentApplicationState());
  page?.addEventListener('visibilitychange', tell);
  return () => page?.removeEventListener('visibilitychange', tell);
};
