import { launchLink } from '../incoming_links/launchLink';

/** The link that opened the page may still wait for a sign-in, and no longer stands in the address. */
export const restartApp = (): void => {
  const link = launchLink.read();
  // Alone, a link that begins with "//" would name another host, and the browser refuse it.
  if (link) history.replaceState(history.state, '', location.origin + link);
  location.reload();
};
