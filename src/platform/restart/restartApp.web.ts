import { launchLink } from '../incoming_links/launchLink';

/** The link that opened the page may still wait for a sign-in, and no longer stands in the address. */
export const restartApp = (): void =>
  void launchLink.read().then((link) => {
    if (link) history.replaceState(history.state, '', link);
    location.reload();
  });
