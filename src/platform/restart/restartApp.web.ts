import { launchLink } from '../incoming_links/launchLink';

/** The link that opened the page may still wait for a sign-in, and is no longer in the address: it goes back there. */
export const restartApp = (): void => {
  const link = launchLink.read();
  // Without the origin, a link that begins with "//" would name another host, and the browser would refuse it.
  if (link) history.replaceState(history.state, '', location.origin + link);
  location.reload();
};
